using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Services;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Notifications;

/// <summary>Reminds the manager of his matches, but doesn't wake him up for them.</summary>
public sealed class LocalNotificationManager : Singleton<LocalNotificationManager>
{
    private const int startNightTime = 22;
    private const int endNightTime = 8;

    private static readonly TimeSpan oneHourTimeSpan = TimeSpan.FromHours(1);
    private static readonly TimeSpan fiveMinTimeSpan = TimeSpan.FromMinutes(5);

    private static INotifications Notifications => GameServices.Instance.Notifications;

    /// <summary>Replaces the reminders of all matches in the league that are still to come.</summary>
    public void ScheduleLeagueNextMatches() => MatchDataManager.Instance.GetFixture(fixtures =>
    {
        Notifications.CancelAll();
        foreach (var match in fixtures.MyFixture.Where(static match => match.LeagueType == CompetitiveType.League)) Remind(match);
    });

    protected override void OnStarted() => MatchDataManager.Instance.Changed += ScheduleLeagueNextMatches;

    private void Remind(MatchData match)
    {
        var club = UserManager.Instance.ClubData!.ID;
        var opponent = match.HomeClub.ID == club ? match.AwayClub : match.HomeClub;
        var left = DataManager.Instance.ClockOf(match).TimeUntilMatch;
        Send(left - oneHourTimeSpan, Localize("next_match_title_1h"), Localize("next_match_message_1h", $"{opponent.Name}"));
        Send(left - fiveMinTimeSpan, Localize("next_match_title"), Localize("next_match_message"));
    }

    private void Send(TimeSpan delay, string title, string message)
    {
        if (delay <= TimeSpan.Zero || IsNightTimePeriod(Stage!.Time.GetLocalNow() + delay)) return;
        Notifications.Send(delay, title, message);
    }

    private static bool IsNightTimePeriod(DateTimeOffset time) => time.Hour is >= startNightTime or < endNightTime;
}
