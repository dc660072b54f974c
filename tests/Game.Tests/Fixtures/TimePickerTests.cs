using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Fixtures.Older;
using Quendrix.Game.Notifications;

namespace Quendrix.Game.Tests.Fixtures;

public class TimePickerTests
{
    [Fact]
    public void The_next_match_at_home_is_put_off_to_what_the_wheels_say_and_so_are_its_reminders()
    {
        using var game = TestGame.LoggedIn();
        var club = UserManager.Instance.ClubData!.ID;
        game.WaitUntil(() => MatchDataManager.Instance.OwnMatches.Any(match => match.HomeClub.ID == club));
        var match = MatchDataManager.Instance.OwnMatches.First(match => match.HomeClub.ID == club);
        new TimePickerForm().Open();
        game.WaitUntil(game.Shows<TimePickerPopup>);
        game.Pass(1);
        game.Scroll($"{match.Time.ToLocalTime().AddHours(1):HH}", notches: 1);
        game.Pass(1);
        var chosen = game.Find<TimePickerPopup>().CurrentSelectedTime;
        Assert.True(chosen > match.Time.AddMinutes(30));
        game.Press("Put off");
        game.WaitFor("The match has a new time.");
        game.WaitUntil(() => MatchDataManager.Instance.OwnMatches.Single(known => known.ID == match.ID).Time == chosen);
        var reminders = LocalNotificationManager.Instance.Coming.Where(reminder => reminder.customInfos.GetValueOrDefault("MatchId") == $"{match.ID}");
        Assert.Equal([60, 5], reminders.Select(reminder => Math.Round((chosen.ToLocalTime() - reminder.time).TotalMinutes)));
    }
}
