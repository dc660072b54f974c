using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Core;
using Quendrix.Game.Notifications;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Reminders;

/// <summary>Something of the alliance league's week. It is told at 7 o'clock UTC.</summary>
internal abstract class AllianceLeagueReminder(string message) : Reminder
{
    private const int Hour = 7;

    public override string? Page => Ui.Pages.Page.Alliance;

    public override object Subject => AllianceLeagueUI.Key;

    protected static AllianceCompactInfo Alliance => UserManager.Instance.AllianceCompactInfo;

    protected static DateTime Today => DataManager.Instance.ServerTime.Date;

    /// <summary>The Sunday before, or today.</summary>
    protected static DateTime WeekStart => Today.AddDays(-(int)Today.DayOfWeek);

    public override IEnumerable<Occasion> FindOccasions() => UserManager.Instance.ClubData!.JoinedAlliance
        ? FindDays().Select(day => new Occasion(day.AddHours(Hour) - DataManager.Instance.ServerTime, Localize(message), Localize("alliance_league")))
        : [];

    protected abstract IEnumerable<DateTime> FindDays();
}
