using Quendrix.Game.Core;
using Quendrix.Game.Notifications;

namespace Quendrix.Game.Alliance.Reminders;

/// <summary>Finals are played on Sunday.</summary>
internal sealed class FinalReminder() : AllianceLeagueReminder("alliance_league_alert_final")
{
    public override LocalNotificationType Type => LocalNotificationType.AllianceLeagueFinal;

    /// <summary>In the evening there is nothing to watch any more, and so nothing to tell.</summary>
    public override string? Page => DataManager.Instance.ServerTime < LastEnd ? base.Page : null;

    private static DateTime LastEnd
    {
        get
        {
            var settings = DataManager.Instance.AllianceConfigHelper;
            return Today.AddHours(settings.GetDefaultEveningMatchStart()).AddMinutes(settings.GetDefaultTeamMatch() * settings.GetDefaultMatchSlot());
        }
    }

    protected override IEnumerable<DateTime> FindDays() =>
        Alliance.ParticipatedAllianceLeague ? [Today.DayOfWeek == DayOfWeek.Sunday ? Today : WeekStart.AddDays(7)] : [];
}
