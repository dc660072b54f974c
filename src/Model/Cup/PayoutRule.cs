namespace Quendrix.Model.Cup;

/// <param name="Rank">A place, from 1.</param>
/// <param name="Reward">In thousands of cash.</param>
public readonly record struct PayoutRule(int Rank, int Reward);
