using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Notifications;
using Quendrix.Game.Services;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tests.Notifications;

public class ReminderTests
{
    /// <summary>The game begins at 9:00; matches and reminders in minutes after that.</summary>
    [Theory]
    [InlineData(90, "30 85")]
    [InlineData(30, "25")]
    [InlineData(4, "")]
    [InlineData(60 * 13.5, "750")]
    [InlineData(60 * 13, "720 775")]
    [InlineData(60 * 14, "")]
    [InlineData(60 * 23.5, "1405")]
    [InlineData(60 * 24, "1380 1435")]
    public void Matches_are_announced_by_day(double match, string reminders)
    {
        using var game = new FixtureGame();
        game.Add(match);
        game.Add(300, CompetitiveType.AllianceLeague);
        game.Add(300, isOwn: false);
        var sent = Begin(game);
        Assert.Equal(reminders, string.Join(' ', sent.Minutes));
    }

    [Fact]
    public void A_match_that_has_begun_is_announced_no_more()
    {
        using var game = new FixtureGame();
        game.Add(90);
        game.Add(300);
        var sent = Begin(game);
        Assert.Equal([30, 85, 240, 295], sent.Minutes);

        game.GoTo(91);
        Assert.Equal([240, 295], sent.Minutes);
    }

    [Fact]
    public void A_contract_that_ends_is_announced_before_the_last_matches()
    {
        using var game = new FixtureGame();
        const int day = 24 * 60;
        game.Add(20 * day);
        game.LogIn();
        UserManager.Instance.SquadData.Players.Add(new PlayerData { FirstName = "Ada", LastName = "Moore", Age = 30, RetireAge = 35, ContractDuration = 1 });
        Assert.Equal([18 * day, 20 * day - 60, 20 * day - 5], Begin(game).Minutes.Order());
    }

    [Fact]
    public void Who_plays_reads_the_reminder_over_the_page()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        var reminder = MatchDataManager.Instance.NextMatch.Time.AddMinutes(-5);
        game.Clock.Advance(reminder.AddSeconds(-2) - game.Clock.GetUtcNow().UtcDateTime);
        game.WaitFor("Your match begins in 5 minutes");
    }

    private static FixedNotifications Begin(FixtureGame game)
    {
        if (!UserManager.HasInstance) game.LogIn();
        var sent = new FixedNotifications(() => (game.Clock.GetUtcNow().UtcDateTime - game.Begin).TotalMinutes);
        GameServices.Instance.Notifications = sent;
        LocalNotificationManager.Instance.ScheduleLeagueNextMatches();
        game.Frames(2);
        return sent;
    }

    private sealed class FixedNotifications(Func<double> now) : INotifications
    {
        public List<double> Minutes { get; } = [];

        public void Send(TimeSpan delay, string title, string message) => Minutes.Add(Math.Round(now() + delay.TotalMinutes));

        public void CancelAll() => Minutes.Clear();
    }
}
