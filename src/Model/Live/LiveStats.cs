/*
 * Turns the actions of each ball into running totals for both sides and their players.
 * ProcessBallData picks the batting and bowling side by innings, books every action through Count,
 * and only then lets CountDelivery book the ball itself. The over's cost is carried from ball to
 * ball, so balls must come in play order and once each, as a repeated ball would be added again. A
 * player's entry is created the first time something is booked for him.
 */
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

/// <summary>
/// What both sides and each player have done in a match, ball by ball. Board, scorecard and report all take it from here.
/// </summary>
public sealed partial class LiveStats(IMatchReportDataProvider match)
{
    /// <summary>What the bowler gave away in this over.</summary>
    private int overCost;

    /// <summary>
    /// Counting balls leaves Result alone, so a side stays at Draw until the decoder reads a result
    /// for it.
    /// </summary>
    public TeamStats HomeStats { get; } = new() { Result = Fixtures.MatchResult.Draw };

    public TeamStats AwayStats { get; } = new() { Result = Fixtures.MatchResult.Draw };

    /// <summary>The ball that was counted last.</summary>
    public MatchTimeLine CurrentTimeLine { get; private set; }

    /// <summary>What the second side to bat still needs; 0 before it bats.</summary>
    public int RunsToWin { get; private set; }

    /// <summary>Nothing but zeros for who has done nothing yet.</summary>
    public PlayerStats GetPlayerStats(Guid player) =>
        HomeStats.PlayersStats.GetValueOrDefault(player) ?? AwayStats.PlayersStats.GetValueOrDefault(player) ?? new PlayerStats();

    /// <summary>Counts a ball. Each is counted once, in play order.</summary>
    public void ProcessBallData(LiveBallData ball)
    {
        var (batting, bowling) = match.IsHomeTeamBatting(ball.Timeline.Inning) ? (HomeStats, AwayStats) : (AwayStats, HomeStats);
        // Restarts before the actions are booked, so that runs off ball 1 already belong to the
        // new over.
        if (ball.Timeline.Ball <= 1) overCost = 0;
        foreach (var action in ball.Actions) Count(action, batting, bowling);
        CountDelivery(ball, batting, bowling);
        // Only the batting side's time moves on; the other side keeps the last ball of its own
        // innings.
        batting.playTime = CurrentTimeLine = ball.Timeline;
        // Needs the runs of this ball already booked: with 150 against 148 it gives 3, and it
        // falls to 0 or below once the target is reached.
        if (ball.Timeline.Inning > 1) RunsToWin = bowling.Runs - batting.Runs + 1;
    }

    private void Count(LiveActionData action, TeamStats batting, TeamStats bowling)
    {
        // Covers every kind of action, extras and run-outs included, so the cases below must not
        // add to the team's runs again.
        batting.Runs += action.Runs;
        switch (action.EventID)
        {
            case Event.ASSIGN_BATSMAN_A or Event.ASSIGN_BATSMAN_B:
                // Marks him as having come in; a later dismissal replaces this.
                batting.StatsOf(action.Actor).OutReason = new OutReason { OutEvent = action.EventID };
                break;
            case Event.ILLEGAL_BOWLED_BALL_WD or Event.ILLEGAL_BOWLED_BALL_NB:
                // Charges the bowler only. The batting side's run and extra come with
                // ILLEGAL_BOWLED_BALL_ATK_EXTRA, to which the decoder gives one run.
                bowling.StatsOf(action.Actor).ExtraLost++;
                overCost++;
                break;
            case Event.ILLEGAL_BOWLED_BALL_ATK_EXTRA:
                batting.Extras++;
                break;
            case Event.BATSMAN_INJURIES:
                batting.StatsOf(action.Actor).IsInjured = true;
                break;
            case Event.BOWLER_INJURIES or Event.FIELDER_INJURIES or Event.WICKETKEEPER_INJURIES:
                bowling.StatsOf(action.Actor).IsInjured = true;
                break;
            default:
                // Both can hold for one action: a run-out with 1 run credits the batsman and
                // charges the bowler with it, then counts the wicket.
                if (action.Runs > 0) CountRuns(action, batting, bowling);
                if (action.IsOut) CountWicket(action, batting, bowling);
                break;
        }
    }

    private void CountRuns(LiveActionData action, TeamStats batting, TeamStats bowling)
    {
        var batsman = batting.StatsOf(action.Actor);
        batsman.RunsScored += action.Runs;
        bowling.StatsOf(action.Bowler).RunsLost += action.Runs;
        overCost += action.Runs;
        if (action.EventID == Event.BALL_HIT_BOUNDARY)
        {
            batsman.Scored4++;
            batting.Boundry4++;
        }
        else if (action.EventID == Event.BALL_OUT_OF_FIELD)
        {
            batsman.Scored6++;
            batting.Boundry6++;
        }
    }

    private static void CountWicket(LiveActionData action, TeamStats batting, TeamStats bowling)
    {
        batting.WicketsLost++;
        batting.StatsOf(action.Actor).OutReason = OutReason.Of(action);
        if (action.EventID == Event.BATSMAN_OUT_BOWL) batting.BowlOut++;
        if (action.EventID == Event.BATSMAN_OUT_CAUGHT) bowling.StatsOf(action.OutMaker).CatchBallMidAir++;
        // A run-out costs the side a wicket but is not credited to the bowler.
        if (action.EventID != Event.BATSMAN_OUT_RUN) bowling.StatsOf(action.Bowler).WicketsTaken++;
    }

    /// <summary>Wides and no-balls are bowled again, and faced by nobody.</summary>
    private void CountDelivery(LiveBallData ball, TeamStats batting, TeamStats bowling)
    {
        if (ball.GetAction(Event.BATSMAN_BATS) is { } faced) batting.StatsOf(faced.Actor).BallBatted++;
        if (ball.GetAction(Event.BOWLER_THROW_BALL) is not { } bowled) return;
        var bowler = bowling.StatsOf(bowled.Actor);
        bowler.BallBowled++;
        // Relies on the actions of ball 6 being in the cost already; an over that stops before
        // ball 6 earns no maiden.
        if (ball.Timeline.Ball == 6 && overCost == 0) bowler.Maiden++;
    }
}
