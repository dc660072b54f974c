using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Notifications;
using Quendrix.Model.Account;

namespace Quendrix.Game.Alliance.Reminders;

/// <summary>The alliance's squad has to be picked on Thursday; on Friday only who hasn't done it yet hears of it.</summary>
internal sealed class AllianceSquadReminder() : AllianceLeagueReminder("alliance_league_draft_squad")
{
    public override LocalNotificationType Type => LocalNotificationType.AllianceLeagueSquadLineUp;

    private static string SavedKey => $"SavedAllianceSquad|{UserManager.Instance.UserData!.ID}";

    private static Guid League => UserManager.Instance.ClubData!.Competitives.GetValueOrDefault(CompetitiveType.AllianceLeague);

    /// <summary>Due when the squad was saved.</summary>
    public static void OnAllianceLeagueSquadSaved() => Stage.Current.Services.Preferences.Set(SavedKey, $"{League}");

    protected override IEnumerable<DateTime> FindDays()
    {
        if (!Alliance.ParticipatedAllianceLeague || Today.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday) yield break;
        yield return WeekStart.AddDays((int)DayOfWeek.Thursday);
        var isSaved = League != Guid.Empty && Stage.Current.Services.Preferences.GetText(SavedKey) == $"{League}";
        if (!isSaved) yield return WeekStart.AddDays((int)DayOfWeek.Friday);
    }
}
