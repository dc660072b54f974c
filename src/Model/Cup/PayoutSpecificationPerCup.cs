namespace Quendrix.Model.Cup;

/// <summary>What the places of a cup pay.</summary>
public sealed class PayoutSpecificationPerCup
{
    /// <summary>From the first place on, without gaps.</summary>
    public List<PayoutRule> PayoutRules { get; set; } = [];
}
