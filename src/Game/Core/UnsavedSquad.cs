using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Core;

/// <summary>What the player has changed in his squad and not saved is still there when the game starts anew.</summary>
internal static class UnsavedSquad
{
    private const string Key = "UnsavedSquad";

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    public static void Keep()
    {
        if (UserManager.Instance is { IsLogin: true, SquadManager: { IsDataChanged: true } squad })
            Preferences.Set(Key, JsonConvert.SerializeObject(squad.ManipulateSquadData));
    }

    /// <summary>Once the squad of today is there. That of another club is of no use.</summary>
    public static void Recall(SquadManager manager)
    {
        if (!Preferences.Has(Key)) return;
        var text = Preferences.GetText(Key);
        Preferences.Delete(Key);
        if (Read(text) is { } edited && edited.ID == manager.SquadData.ID) manager.GoOn(edited);
    }

    /// <summary>Another version of the game may have kept it. Then it is lost, but not the way into the club.</summary>
    private static SquadData? Read(string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<SquadData>(text);
        }
        catch (JsonException exception)
        {
            Log.Warning($"UnsavedSquad: {exception.Message}");
            return null;
        }
    }
}
