namespace Quendrix.Model.Social;

public sealed class ReferralGoal
{
    public string ReferralID { get; set; } = "";
    public ReferralRole Role { get; set; }
    public ReferralProgressionType Type { get; set; }
    public int Target { get; set; }
    public int TokenReward { get; set; }

    /// <summary>The emblem's id, if any.</summary>
    public string? EmblemReward { get; set; }

    /// <summary>The jersey's id, if any.</summary>
    public string? JerseyReward { get; set; }
}
