using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad.SquadValidation;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Server.Tests.Model.Live;

public class LiveMatchTests
{
    [Theory]
    [InlineData("0 0 0 0 0 0", 0, 0, 0, 0, 1)]
    [InlineData(". b c l s .", 0, 4, 0, 4, 1)]
    [InlineData("1 2 3 4 6 0", 16, 0, 16, 0, 0)]
    [InlineData("wd+0 nb+wd+4 0 0 0 0", 7, 0, 7, 0, 0)]
    [InlineData("r2 0 0 0 0 0", 2, 1, 2, 0, 0)] // The runs count, and no bowler takes a run out.
    public void An_over_is_counted_for_side_and_bowler(string over, int runs, int wickets, int conceded, int taken, int maidens)
    {
        var match = new ScriptedMatch([over], ["0"]);
        var stats = PlayThrough(match.Decode()).Stats;
        var bowler = stats.GetPlayerStats(match.Away.Squad.Bolwers[0]);

        Assert.Equal((runs, wickets), (stats.HomeStats.Runs, stats.HomeStats.WicketsLost));
        Assert.Equal((conceded, taken, maidens), (bowler.RunsLost + bowler.ExtraLost, bowler.WicketsTaken, bowler.Maiden));
        Assert.Equal((6, conceded), (bowler.BallBowled, (int)MathF.Round(bowler.Economy)));
        Assert.Equal(runs, stats.HomeStats.Extras + stats.HomeStats.PlayersStats.Values.Sum(static player => player.RunsScored));
    }

    [Fact]
    public void Batsmen_keep_their_figures_when_they_change_ends()
    {
        var match = new ScriptedMatch(["1 4 1 0 0 3", "6 c 0 0 0 0"], ["0"]);
        var walk = new LiveMatch2DController(match.Decode());
        var (first, second, third) = (match.Home.Squad.Batters[0], match.Home.Squad.Batters[1], match.Home.Squad.Batters[2]);

        GoTo(walk, new(1, 1, 1));
        Assert.Equal((second, 5, 2), Figures(walk.GetScore().BatsmanB));
        Assert.Equal((first, 4, 4), Figures(walk.GetScore().BatsmanA));
        GoTo(walk, new(1, 1, 3));
        Assert.Equal((third, 0, 0), Figures(walk.GetScore().BatsmanA));
        Assert.Equal((15, 1, 8), (walk.GetScore().Batting.Runs, walk.GetScore().Batting.WicketsLost, walk.GetScore().Batting.BallsBowled));

        static (Guid, int, int) Figures(LivePlayerScore? batsman) => (batsman!.Player.ID, batsman.Runs, batsman.Balls);
    }

    [Fact]
    public void Whoever_is_out_stays_on_the_board_until_the_next_ball()
    {
        var match = new ScriptedMatch(["6 c 0 0 0 0"], ["0"]);
        var walk = new LiveMatch2DController(match.Decode());
        GoTo(walk, new(1, 0, 2));
        walk.MoveToNextBall();
        Assert.Equal((match.Home.Squad.Batters[0], 6, 2, true), Striker());
        walk.ProcessCurrentTimeLine();
        Assert.Equal((match.Home.Squad.Batters[2], 0, 0, false), Striker());

        (Guid, int, int, bool) Striker() => walk.GetScore().BatsmanA is { } batsman ? (batsman.Player.ID, batsman.Runs, batsman.Balls, batsman.IsOut) : default;
    }

    [Fact]
    public void The_board_shows_an_innings_until_the_next_one_begins()
    {
        var match = new ScriptedMatch(["1 4 1 0 0 3"], ["6 0 0 0 0 0"]);
        var walk = new LiveMatch2DController(match.Decode());
        while (walk.Inning == 1) walk.MoveToNextBall();
        Assert.Equal((1, match.Home.Club.ID, 9, null), Board());
        Assert.NotNull(walk.GetScore().BatsmanA);
        walk.ProcessCurrentTimeLine();
        Assert.Equal((2, match.Away.Club.ID, 0, 10), Board());

        (int, Guid, int, int?) Board() => (walk.GetScore().Inning, walk.GetScore().Batting.Club.ID, walk.GetScore().Batting.Runs, walk.GetScore().Target);
    }

    [Fact]
    public void Whoever_bowls_stands_where_bowlers_stand()
    {
        var match = new ScriptedMatch([.. Enumerable.Repeat("0 0 0 0 0 0", 20)], ["0"]);
        var walk = new LiveMatch2DController(match.Decode());
        GoTo(walk, new(1, 0, 1));
        var before = Places();
        for (; walk.Inning == 1; walk.MoveToNextBall())
        {
            var ball = walk.GetCurrentAnimationData();
            Assert.Equal(ball.bowler, ball.bowlTeamLineUp.Single(static slot => slot.PowerPlayLineUp == ValidationUtil.FIELD_BL).PlayerID);
            Assert.Equal(ball.wicketKeeper, ball.bowlTeamLineUp.Single(static slot => slot.PowerPlayLineUp == ValidationUtil.FIELD_WK).PlayerID);
            if (ball.bowler == match.Away.Squad.Bolwers[0]) Assert.Equal(before, Places());
        }

        IEnumerable<Guid> Places() => walk.GetCurrentAnimationData().bowlTeamLineUp.Select(static slot => slot.PlayerID);
    }

    [Theory]
    [InlineData(".", Event.BATSMAN_NOT_HIT_BALL, 0)]
    [InlineData("wd+3", Event.FILDER_CATCH_BALL_ON_GROUND, 3)]
    [InlineData("4", Event.BALL_HIT_BOUNDARY, 4)]
    [InlineData("6", Event.BALL_OUT_OF_FIELD, 6)]
    [InlineData("r1", Event.BATSMAN_OUT_RUN, 1)]
    [InlineData("c", Event.BATSMAN_OUT_CAUGHT, 0)]
    [InlineData("b", Event.BATSMAN_OUT_BOWL, 0)]
    public void The_field_is_told_what_a_ball_comes_to(string ball, Event type, int runs)
    {
        var match = new ScriptedMatch([ball], ["0"]);
        var walk = new LiveMatch2DController(match.Decode());
        GoTo(walk, new(1, 0, 1));

        var data = walk.GetCurrentAnimationData();

        Assert.Equal((type, runs), (data.eventType, data.batsmanDoRun));
        Assert.Equal((match.Home.Squad.Batters[0], match.Home.Squad.Batters[1]), (data.batsManA, data.batsManB));
        Assert.Equal(type >= Event.BATSMAN_OUT_STUMPED ? match.Home.Squad.Batters[0] : Guid.Empty, data.outActor);
        Assert.Equal(type is Event.FILDER_CATCH_BALL_ON_GROUND or Event.BATSMAN_OUT_RUN or Event.BATSMAN_OUT_CAUGHT, data.catcher != Guid.Empty);
    }

    [Fact]
    public void The_chase_ends_in_a_result()
    {
        var match = PlayThrough(new ScriptedMatch(["6 6 0 0 0 b"], ["4 c 4 4 6"]).Decode());

        Assert.Equal(("Away", false, 9), (match.WinningTeam!.Club.Name, match.IsWonByRuns, match.WonByWickets));
        Assert.True(match.TryGetIsUserWon(out var isUserWon) && !isUserWon);
        Assert.True(match.Stats.RunsToWin <= 0);
    }

    /// <summary>Nobody vouches for what comes over the wire.</summary>
    [Theory]
    [InlineData("cut off in the first innings")]
    [InlineData("empty")]
    [InlineData("unknown event")]
    [InlineData("unknown substitute")]
    [InlineData("details missing")]
    public void A_damaged_record_is_played_as_far_as_it_goes(string damage)
    {
        var script = new ScriptedMatch(["1 4 wd+W 0 2 6".Replace('W', 'c'), "r1 0 0 s l b"], ["6 6 6"]);
        var record = script.Record;
        var second = new MatchTimeLine(1, 0, 2);
        record.Events = damage switch
        {
            "cut off in the first innings" => record.Events[..20],
            "empty" => [],
            "unknown event" => [.. record.Events, new(second, (Event)77), new(second, (Event)(-1))],
            "unknown substitute" => [.. record.Events[..12], new(second, Event.PLAYER_OUT, script.Away.Squad.Bolwers[0], $"{Guid.NewGuid()}"),
                .. record.Events[12..]],
            _ => [.. record.Events.Select(static happened => happened with { eventRawDetail = "x" })],
        };

        var match = script.Decode(record);
        var walk = new LiveMatch2DController(match);
        for (; !walk.IsEnd; walk.MoveToNextBall())
        {
            _ = walk.GetCurrentAnimationData();
            _ = walk.GetScore();
        }

        Assert.Equal(match.Balls.Sum(static ball => ball.Runs), match.Stats.HomeStats.Runs + match.Stats.AwayStats.Runs);
        Assert.NotNull(LivePlan.GetSelectedAnimationTimeLines(match, Random.Shared));
    }

    [Fact]
    public void A_substitute_takes_place_and_ball()
    {
        var script = new ScriptedMatch(["0 0 0 0 0 0"], ["0"]);
        var record = script.Record;
        var injured = script.Away.Squad.Bolwers[0];
        var substitute = script.Away.Squad.LineUp.Find(static slot => slot.Role == Quendrix.Model.Squad.SquadRole.Substitute1)!.PlayerID;
        var third = new MatchTimeLine(1, 0, 3);
        var index = record.Events.FindIndex(happened => happened.Timeline == third);
        record.Events.Insert(index, new(third, Event.PLAYER_OUT, injured, $"{substitute}"));
        var walk = new LiveMatch2DController(script.Decode(record));

        GoTo(walk, third);

        var ball = walk.GetCurrentAnimationData();
        Assert.Equal((substitute, injured, substitute), (ball.bowler, ball.playerOut, ball.playerIn));
        Assert.Equal(substitute, ball.bowlTeamLineUp.Single(static slot => slot.PowerPlayLineUp == ValidationUtil.FIELD_BL).PlayerID);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.5, 120)]
    [InlineData(1, 239)]
    public void Whoever_comes_late_joins_where_the_match_is(float progress, int ball) =>
        Assert.Equal(ball, LivePlan.GetStart(240, progress));

    [Theory]
    [InlineData(2, 4)]
    [InlineData(12, 12)]
    [InlineData(30, 11)]
    public void Of_many_boundaries_some_are_seen_on_the_field(int boundaries, int seen)
    {
        var balls = string.Join(' ', Enumerable.Repeat("4", boundaries).Concat(Enumerable.Repeat("0", 60))).Split(' ').Chunk(6);
        var match = new ScriptedMatch([.. balls.Select(static over => string.Join(' ', over))], ["0"]).Decode();

        var selected = LivePlan.GetSelectedAnimationTimeLines(match, Random.Shared).Where(static ball => ball.Inning == 1).ToList();

        Assert.InRange(selected.Count, seen - 1, seen + 1);
        Assert.Contains(new MatchTimeLine(1, 0, 1), selected);
    }

    private static LiveMatchData PlayThrough(LiveMatchData match)
    {
        for (var walk = new LiveMatch2DController(match); !walk.IsEnd;) walk.MoveToNextBall();
        return match;
    }

    private static void GoTo(LiveMatch2DController walk, MatchTimeLine ball)
    {
        while (walk.CurrentBall!.Timeline != ball) walk.MoveToNextBall();
        walk.ProcessCurrentTimeLine();
    }
}
