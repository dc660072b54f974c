using Quendrix.Game.Core;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Lists;

internal enum MatchState { Coming, Playing, Played }

internal static class MatchStates
{
    /// <summary>A match that has just ended is being played until its result is in.</summary>
    public static MatchState Of(MatchData match)
    {
        if (match.MatchDone) return MatchState.Played;
        return DataManager.Instance.ClockOf(match).TimeUntilMatch > TimeSpan.Zero ? MatchState.Coming : MatchState.Playing;
    }
}
