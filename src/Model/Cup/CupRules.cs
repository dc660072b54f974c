using Quendrix.Model.Players;

namespace Quendrix.Model.Cup;

/// <summary>Who can play in a cup, and what a video does for him afterwards.</summary>
public static class CupRules
{
    /// <summary>
    /// The condition that a team needs on average. A player who can't stand any more doesn't play: else a club could play all day.
    /// </summary>
    public const float LeastCondition = 15;

    /// <summary>How long after a match they can do so. Whoever watches it needs a while.</summary>
    public static readonly TimeSpan SecondWindTime = TimeSpan.FromMinutes(30);

    public static bool IsFit(IEnumerable<PlayerData> team) => team.Average(static player => player.Condition) >= LeastCondition;
}
