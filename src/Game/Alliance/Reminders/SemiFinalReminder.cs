using Quendrix.Game.Notifications;

namespace Quendrix.Game.Alliance.Reminders;

/// <summary>Semi-finals are near.</summary>
internal sealed class SemiFinalReminder() : AllianceLeagueReminder("alliance_league_alert_semifinal")
{
    public override LocalNotificationType Type => LocalNotificationType.AllianceLeagueSemiFinal;

    protected override IEnumerable<DateTime> FindDays() =>
        Alliance.ParticipatedAllianceLeague ? [WeekStart.AddDays((int)DayOfWeek.Friday)] : [];
}
