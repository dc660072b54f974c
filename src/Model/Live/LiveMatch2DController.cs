using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

/// <summary>
/// Walks through a match: <see cref="ProcessCurrentTimeLine"/> brings the players of a ball on the field, and
/// <see cref="MoveToNextBall"/> counts it. What the ball comes to is known in between.
/// </summary>
public sealed partial class LiveMatch2DController
{
    private readonly LiveBallData[] balls;
    private int current;
    private bool isProcessed;
    private (Guid A, Guid B) lastBatsmen;

    public LiveMatch2DController(LiveMatchData match)
    {
        LiveMatchData = match;
        balls = [.. match.Balls];
        homeTeamLineUp = Clone(match.HomeTeam.Squad.LineUp);
        awayTeamLineUp = Clone(match.AwayTeam.Squad.LineUp);
    }

    public LiveMatchData LiveMatchData { get; }

    /// <summary>Null once all balls are counted.</summary>
    public LiveBallData? CurrentBall => balls.ElementAtOrDefault(current);

    public bool IsEnd => current >= balls.Length;

    /// <summary>How many balls are counted, the moment before the first delivery included.</summary>
    public int Position => current;

    public int BallCount => balls.Length;

    /// <summary>1 or 2; at the end the last.</summary>
    public int Inning => balls.Length == 0 ? 1 : balls[Math.Min(current, balls.Length - 1)].Timeline.Inning;

    /// <summary>A new innings is on the board once its first ball is on its way.</summary>
    private int ShownInning => current > 0 && !isProcessed ? balls[current - 1].Timeline.Inning : Inning;

    /// <summary>So is a new batsman: until then one sees who is out, and what he had.</summary>
    private (Guid A, Guid B) ShownBatsmen =>
        current > 0 && !isProcessed && balls[current - 1].Out is not null ? lastBatsmen : (CurrentBatsManA, CurrentBatsManB);

    /// <summary>Brings those on the field who come with this ball.</summary>
    public void ProcessCurrentTimeLine()
    {
        if (isProcessed || CurrentBall is not { } ball) return;
        isProcessed = true;
        if (current > 0 && balls[current - 1].Timeline.Inning != ball.Timeline.Inning) ResetCurrentPlayers();
        foreach (var action in BeforeDelivery(ball)) TakeOver(action);
    }

    /// <summary>Counts the ball, lets new or crossing batsmen take their places, and goes on to the next.</summary>
    public void MoveToNextBall()
    {
        if (CurrentBall is not { } ball) return;
        ProcessCurrentTimeLine();
        LiveMatchData.Stats.ProcessBallData(ball);
        lastBatsmen = (CurrentBatsManA, CurrentBatsManB);
        foreach (var action in ball.Actions.Skip(BeforeDelivery(ball).Count())) TakeOver(action);
        current++;
        isProcessed = false;
    }

    public LiveMatchScore GetScore()
    {
        var (match, inning) = (LiveMatchData, ShownInning);
        var isHomeBatting = match.IsHomeTeamBatting(inning);
        var (home, away) = (new LiveSideScore(match.HomeTeam.Club, match.Stats.HomeStats), new LiveSideScore(match.AwayTeam.Club, match.Stats.AwayStats));
        return new LiveMatchScore(inning, isHomeBatting ? home : away, isHomeBatting ? away : home)
        {
            HostsBat = isHomeBatting, BatsmanA = ScoreOf(ShownBatsmen.A), BatsmanB = ScoreOf(ShownBatsmen.B), Bowler = ScoreOf(CurrentBowler),
        };
    }

    private static IEnumerable<LiveActionData> BeforeDelivery(LiveBallData ball) =>
        ball.Actions.TakeWhile(static action => action.EventID != Event.BOWLER_THROW_BALL);

    private LivePlayerScore? ScoreOf(Guid id)
    {
        if (LiveMatchData.GetPlayerFromID(id) is not { } player) return null;
        var stats = LiveMatchData.Stats.GetPlayerStats(id);
        return new LivePlayerScore(player)
        {
            Runs = stats.RunsScored, Balls = stats.BallBatted, IsOut = stats.OutReason.IsOut,
            Wickets = stats.WicketsTaken, RunsLost = stats.RunsLost + stats.ExtraLost,
        };
    }
}
