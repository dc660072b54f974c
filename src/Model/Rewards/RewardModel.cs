namespace Quendrix.Model.Rewards;

/// <summary>An amount of something by its name, such as "Token" or "Fund".</summary>
public struct RewardModel
{
    public string reward;
    public double amount;

    /// <summary>Name and amount without a blank: compensation claims are checked by this text.</summary>
    public override readonly string ToString() => FormattableString.Invariant($"{reward}{amount}");
}
