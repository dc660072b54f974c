using Quendrix.Model.Players;

namespace Quendrix.Model.Cup;

/// <summary>Who can play in a cup.</summary>
public static class CupRules
{
    /// <summary>The condition that a team needs on average. Who can't stand any more doesn't play: else a club could play all day.</summary>
    public const float LeastCondition = 15;

    public static bool IsFit(IEnumerable<PlayerData> team) => team.Average(static player => player.Condition) >= LeastCondition;
}
