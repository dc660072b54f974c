using Quendrix.Game.Core;
using Quendrix.Harness;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Tests.Fixtures;

public class MatchTextsTests
{
    /// <summary>Scores read as runs/wickets; the overs are those of the side that batted second.</summary>
    [Theory]
    [InlineData("home", 150, 4, 120, 10, 15, 3, "Home won by 30 runs")]
    [InlineData("home", 150, 4, 149, 9, 19, 6, "Home won by 1 run")]
    [InlineData("home", 150, 4, 151, 9, 19, 5, "Away won by 1 wicket (1 ball left)")]
    [InlineData("home", 150, 4, 154, 3, 18, 2, "Away won by 7 wickets (10 balls left)")]
    [InlineData("away", 154, 3, 150, 4, 18, 2, "Home won by 7 wickets (10 balls left)")]
    [InlineData("home", 150, 4, 150, 9, 20, 0, "The match was tied.")]
    [InlineData("away", 120, 8, 150, 4, 20, 0, "Away won by 30 runs")]
    public void A_result_tells_who_won_and_how(string first, int home, int homeOut, int away, int awayOut, int over, int ball, string text)
    {
        using var window = new HeadlessWindow();
        var match = new MatchData { HomeScore = home, HomeWicketLost = homeOut, AwayScore = away, AwayWicketLost = awayOut };
        (match.HomeClub, match.AwayClub) = (new() { ID = Guid.NewGuid(), Name = "Home" }, new() { ID = Guid.NewGuid(), Name = "Away" });
        match.FirstBatsTeam = first == "home" ? match.HomeClub.ID : match.AwayClub.ID;
        var (last, full) = (new MatchTimeLine(2, over, ball), new MatchTimeLine(1, 19, 6));
        (match.HomePlayTime, match.AwayPlayTime) = first == "home" ? (full, last) : (last, full);

        Assert.Equal(text, match.WonByText());
    }
}
