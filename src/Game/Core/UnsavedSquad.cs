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
        var edited = JsonConvert.DeserializeObject<SquadData>(Preferences.GetText(Key));
        Preferences.Delete(Key);
        if (edited?.ID == manager.SquadData.ID) manager.GoOn(edited);
    }
}
