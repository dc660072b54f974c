using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Notifications;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Reminders;

/// <summary>Finals are played on Sunday.</summary>
internal sealed class FinalReminder() : AllianceLeagueReminder("alliance_league_alert_final")
{
    public override LocalNotificationType Type => LocalNotificationType.AllianceLeagueFinal;

    /// <summary>Once the alliance has played there is nothing to watch any more, and so nothing to tell.</summary>
    public override string? Page => DataManager.Instance.ServerTime < LastEnd ? base.Page : null;

    private static AllianceConfigHelper Settings => DataManager.Instance.AllianceConfigHelper;

    private static DateTime LastEnd =>
        Today.AddHours(PlaysInMorning ? Settings.GetDefaultMorningMatchStart() : Settings.GetDefaultEveningMatchStart())
            .AddMinutes(Settings.GetDefaultTeamMatch() * Settings.GetDefaultMatchSlot());

    /// <summary>The match for the third place is played in the morning, the final in the evening.</summary>
    private static bool PlaysInMorning => MatchDataManager.Instance.OwnMatches.Any(static match =>
        match.LeagueType == CompetitiveType.AllianceLeague && match.Time.Date == Today && match.Time.Hour < Settings.GetDefaultEveningMatchStart());

    protected override IEnumerable<DateTime> FindDays() =>
        Alliance.ParticipatedAllianceLeague ? [Today.DayOfWeek == DayOfWeek.Sunday ? Today : WeekStart.AddDays(7)] : [];
}
