using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.World;

public sealed class QuickMatchTests
{
    private const int Matches = 4000;

    private readonly MatchSide average = MakeSide(strength: 600);

    [Fact]
    public void Scores_look_like_cricket()
    {
        var scores = Play(average, average);

        Assert.All(scores, score =>
        {
            var (first, second) = score.HomeBatsFirst ? (score.Home, score.Away) : (score.Away, score.Home);
            Assert.True(first.Wickets == 10 || first.Balls == 120, $"{first} ends too early.");
            Assert.True(second.Runs > first.Runs || second.Wickets == 10 || second.Balls == 120, $"{second} gives up against {first}.");
            Assert.InRange(second.Runs - first.Runs, -first.Runs, 6);
            Assert.NotEqual(first.Runs, second.Runs);
            Assert.All([first, second], innings => Assert.True(innings is { Wickets: <= 10, Balls: <= 120 }, $"{innings}"));
        });
        var firstInnings = scores.Select(score => score.HomeBatsFirst ? score.Home : score.Away).ToList();
        Assert.InRange(firstInnings.Average(innings => innings.Runs), 140, 165);
        Assert.InRange(Share(firstInnings, innings => innings.Runs is >= 120 and <= 200), 0.8, 0.95);
        Assert.InRange(Share(firstInnings, innings => innings is { Runs: < 80, Wickets: 10 }), 0, 0.01);
        Assert.InRange(Share(scores, score => score.HomeBatsFirst == score.Home.Runs > score.Away.Runs), 0.45, 0.55);
    }

    [Fact]
    public void The_stronger_fresher_and_more_successful_side_wins_more_often()
    {
        var strong = CountWins(MakeSide(strength: 700));
        var tired = CountWins(MakeSide(strength: 600, condition: 40));
        var successful = CountWins(average with { Form = [.. Enumerable.Repeat(MatchResult.WinNormal, 5)] });

        Assert.InRange(strong, 0.65, 0.8);
        Assert.InRange(tired, 0.15, 0.35);
        Assert.InRange(successful, 0.51, 0.6);

        double CountWins(MatchSide home) => Share(Play(home, average), score => score.Home.Runs > score.Away.Runs);
    }

    [Fact]
    public void Who_wins_the_toss_does_what_the_manager_wants()
    {
        var batter = MakeSide(strength: 600, toss: "Bat");

        Assert.All(Play(batter, MakeSide(strength: 600, toss: "Bowl")), score => Assert.True(score.HomeBatsFirst));
        Assert.InRange(Share(Play(batter, batter), score => score.HomeBatsFirst), 0.45, 0.55);
    }

    private static List<Score> Play(MatchSide home, MatchSide away) =>
        [.. Enumerable.Range(0, Matches).Select(seed => new QuickMatch().Play(home, away, new Random(seed)))];

    private static double Share<T>(List<T> all, Func<T, bool> some) => (double)all.Count(some) / all.Count;

    private static MatchSide MakeSide(float strength, float condition = 100, string toss = "Random")
    {
        var players = Enumerable.Range(0, 16).Select(_ => new PlayerData { ID = Guid.NewGuid(), CA = strength, Condition = condition });
        var squad = SquadBuilder.Build(players, DateTime.UnixEpoch);
        squad.NewTactics = new() { [Balance.Tactics.Toss] = toss };
        return new MatchSide(squad, []);
    }
}
