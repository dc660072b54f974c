using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Fixtures.Older;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tests.Fixtures;

public class ChallengedMatchRecordTests
{
    [Fact]
    public void Guests_are_listed_by_day_and_the_latest_come_first()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.OwnMatches.Count > 2);
        var matches = MatchDataManager.Instance.OwnMatches.Take(3).Select(static (match, i) => match with
        {
            HomeScore = 150, AwayScore = 140 + 10 * i, HomeWicketLost = 6, AwayWicketLost = 4,
        });
        UIManager.inst!.Show(new ChallengedMatchRecordPopup(matches));
        game.Pass(1);
        game.Picture("older-challenges");
        Assert.InRange(game.Reading.IndexOf("160/4", StringComparison.Ordinal), 0, game.Reading.IndexOf("140/4", StringComparison.Ordinal));
    }
}
