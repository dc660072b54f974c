using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Ground;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using Quendrix.Server.Live;
using Quendrix.Server.Live.Engine;
using Quendrix.Server.Reports;
using Quendrix.Server.World;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Server.Tests.Live;

/// <summary>The server's totals, the record, the scorer of the live page and the report tell the same match.</summary>
public sealed class MatchStoryTests
{
    [Fact]
    public void All_tell_the_same_match()
    {
        var told = new HashSet<Event>();
        foreach (var seed in Enumerable.Range(0, 300))
        {
            var match = Play(seed);
            var record = MatchStory.Write(match);
            told.UnionWith(record.Events.Select(happened => happened.EventType));
            var live = MatchRecordDecoder.ProcessMatchRecord(match.Data, record, reward: null, match.Home.Club.ID);
            for (var walk = new LiveMatch2DController(live); !walk.IsEnd; walk.MoveToNextBall()) CheckBall(match, walk);
            var report = ReportWriter.Write(match);

            Assert.Equal(match.Log.IsHomeWon, live.Stats.HomeStats.Result != Quendrix.Model.Fixtures.MatchResult.Lose);
            Check(match.Log.Score.Home, match.Home, live.Stats.HomeStats, report.homeStats);
            Check(match.Log.Score.Away, match.Away, live.Stats.AwayStats, report.awayStats);
            Assert.True(report.IsDataValid);
            Assert.Equal(match.Log.HomeBatsFirst, report.homeBatFirst);
            Assert.Equal(match.Log.Score.Home.Wickets + match.Log.Score.Away.Wickets, report.hilightData.Count(moment => IsWicket(moment.eventType)));
            Assert.InRange(record.SelectedEvents.Count, 10, 32);
            Assert.All(record.SelectedEvents, moment => Assert.True(IsWorthSeeing(match, moment), $"{seed}: nothing happened at {moment}"));
        }
        Assert.Superset(Enum.GetValues<Event>().Where(type => IsWicket(type) || IsInjury(type)).ToHashSet(), told);
    }

    private static bool IsWorthSeeing(PlayedMatch match, MatchTimeLine moment) =>
        (moment.Inning == 1 ? match.Log.First : match.Log.Second).Deliveries.Exists(delivery =>
            (delivery.Over, delivery.Ball) == (moment.Over, moment.Ball) && (delivery.IsWicket || delivery.Outcome is Outcome.Four or Outcome.Six));

    private static bool IsWicket(Event type) => type is >= Event.BATSMAN_OUT_STUMPED and <= Event.BATSMAN_OUT_LBW;

    private static bool IsInjury(Event type) => type is >= Event.FIELDER_INJURIES and <= Event.WICKETKEEPER_INJURIES;

    /// <summary>The scorer's line-up is that of the server.</summary>
    private static void CheckBall(PlayedMatch match, LiveMatch2DController walk)
    {
        if (walk.CurrentBall!.Timeline.Ball == 0) return;
        var ball = walk.GetCurrentAnimationData();
        var (batting, bowling) = (match.Log.Batting(ball.timeLine.Inning), match.Log.Batting(3 - ball.timeLine.Inning));
        var innings = ball.timeLine.Inning == 1 ? match.Log.First : match.Log.Second;
        var delivery = innings.Deliveries.Last(delivery => (delivery.Over, delivery.Ball) == (ball.timeLine.Over, ball.timeLine.Ball));
        Assert.Equal((batting.Players[delivery.Striker], batting.Players[delivery.Partner]), (ball.batsManA, ball.batsManB));
        Assert.Equal(bowling.Players[delivery.Bowler], ball.bowler);
        if (delivery.Fielder < 0) return;
        var fielders = ball.bowlTeamLineUp.FindAll(slot => slot.Role == SquadRole.Lineup);
        Assert.Contains(bowling.Players[delivery.Fielder], fielders.Select(slot => slot.PlayerID));
        if (delivery.Outcome == Outcome.Stumped) Assert.Equal(ball.wicketKeeper, ball.outMaker);
    }

    private static void Check(Innings score, TeamData side, params LiveStats.TeamStats[] told)
    {
        foreach (var stats in told)
        {
            Assert.Equal(score, new Innings(stats.Runs, stats.WicketsLost, stats.playTime.BallsBowled));
            Assert.Equal(score.Runs, stats.Extras + stats.PlayersStats.Values.Sum(player => player.RunsScored));
            Assert.Equal(score.Balls, stats.PlayersStats.Values.Sum(player => player.BallBatted));
            Assert.Equal(score.Wickets, stats.PlayersStats.Values.Count(player => player.OutReason.IsOut));
        }
        Assert.All(side.Squad.Batters.Concat(side.Squad.Bolwers), player =>
        {
            Assert.True(told[^1].PlayersStats.ContainsKey(player));
            Assert.InRange(side.MatchRating[player], 5, 10);
        });
    }

    private static PlayedMatch Play(int seed)
    {
        var match = new PlayedMatch { ID = new Random(seed).NextId(), Day = 1, Home = Bring(2 * seed), Away = Bring(2 * seed + 1) };
        match.Play();
        return match;
    }

    private static TeamData Bring(int seed)
    {
        var squad = TestSide.Make(seed);
        squad.Players.ForEach(player => player.Condition = 20);
        return new TeamData
        {
            Club = new ClubData { ID = squad.Players[0].ID, Name = "Club", Ground = new() { [FacilityType.Field] = 0 } },
            Squad = squad,
            TrainBonus = TrainingRules.Bonuses.Keys.ToDictionary(bonus => bonus, _ => seed % 10),
        };
    }
}
