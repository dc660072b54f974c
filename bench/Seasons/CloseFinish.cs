using Quendrix.Server.Live.Engine;

namespace Quendrix.Bench.Seasons;

/// <summary>Matches that are decided in the last two overs: before them, either side still wins at least one of ten.</summary>
internal static class CloseFinish
{
    private const int OversBefore = 18, FewestRuns = 8, MostRuns = 35;

    public static bool Had(MatchLog match)
    {
        var before = match.Second.Deliveries.FindAll(static ball => ball.Over < OversBefore);
        return before.Count < match.Second.Deliveries.Count && CountRunsToWin(match) is >= FewestRuns and <= MostRuns;
    }

    /// <summary>What the side that bats second needs from the last two overs.</summary>
    public static int CountRunsToWin(MatchLog match) =>
        match.First.Score.Runs + 1 - match.Second.Deliveries.Where(static ball => ball.Over < OversBefore).Sum(static ball => ball.Runs);
}
