using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Core;

/// <summary>What the player has changed in a squad and not saved is still there when the game starts anew.</summary>
/// <param name="Known">The squad as it was when he changed it.</param>
internal sealed record UnsavedSquad(SquadData Known, SquadData Edited)
{
    private static Preferences Preferences => Stage.Current.Services.Preferences;

    public static void KeepAll()
    {
        if (!UserManager.Instance.IsLogin) return;
        Keep(UserManager.Instance.SquadManager);
        Keep(UserManager.Instance.AllianceSquadManager);
    }

    /// <summary>Once the squad of today is there.</summary>
    /// <returns>Null when nothing was kept, or for another club or alliance.</returns>
    public static UnsavedSquad? Take(SquadManager manager, SquadData today)
    {
        var key = KeyOf(manager);
        if (!Preferences.Has(key)) return null;
        var text = Preferences.GetText(key);
        Preferences.Delete(key);
        return Read(text) is { Known: not null, Edited: not null } kept && kept.Edited.ID == today.ID ? kept : null;
    }

    private static string KeyOf(SquadManager manager) => $"{nameof(UnsavedSquad)}{manager.CompetitiveType}";

    private static void Keep(SquadManager manager)
    {
        if (manager.IsDataChanged)
            Preferences.Set(KeyOf(manager), JsonConvert.SerializeObject(new UnsavedSquad(manager.SquadData, manager.ManipulateSquadData)));
    }

    /// <summary>Another version of the game may have kept it. Then it is lost, but not the way into the club.</summary>
    private static UnsavedSquad? Read(string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<UnsavedSquad>(text);
        }
        catch (JsonException exception)
        {
            Log.Warning($"UnsavedSquad: {exception.Message}");
            return null;
        }
    }
}
