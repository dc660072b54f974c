using Quendrix.Game.Notifications;

namespace Quendrix.Game.Alliance.Reminders;

/// <summary>Finals are played on Sunday.</summary>
internal sealed class FinalReminder() : AllianceLeagueReminder("alliance_league_alert_final")
{
    public override LocalNotificationType Type => LocalNotificationType.AllianceLeagueFinal;

    protected override IEnumerable<DateTime> FindDays() =>
        Alliance.ParticipatedAllianceLeague ? [Today.DayOfWeek == DayOfWeek.Sunday ? Today : WeekStart.AddDays(7)] : [];
}
