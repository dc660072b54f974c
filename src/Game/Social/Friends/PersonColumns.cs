using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Friends;

/// <summary>What lists of managers show beside their names.</summary>
internal static class PersonColumns
{
    public static TableColumn<FriendDetail> Level =>
        new(Localize("manager_level"), 130, static person => $"{person.ManagerLevel}") { Style = Lettering.Strong };

    public static TableColumn<FriendDetail> ClubLevel =>
        new(Localize("club_level"), 130, static person => $"{person.LeagueLevel}") { IsSpare = true };

    public static TableColumn<FriendDetail> LastSeen => new(Localize("last_seen"), 130, static person =>
        person.ID == UserManager.Instance.ClubData!.ID ? Localize("you") : TellTime(DataManager.Instance.ServerTime - person.LastLoginDate)) { IsSpare = true };

    /// <summary>Rounded, halves to the even neighbour: "2d", "5h", "12m".</summary>
    public static string TellTime(TimeSpan ago) => ago switch
    {
        { TotalDays: >= 1 } => Localize("duration_days", Math.Round(ago.TotalDays)),
        { TotalHours: >= 1 } => Localize("duration_hours", Math.Round(ago.TotalHours)),
        { TotalMinutes: >= 1 } => Localize("duration_minutes", Math.Round(ago.TotalMinutes)),
        _ => Localize("duration_seconds", Math.Max(0, ago.Seconds)),
    };
}
