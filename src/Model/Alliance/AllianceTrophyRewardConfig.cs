namespace Quendrix.Model.Alliance;

/// <summary>Tokens for each trophy.</summary>
public sealed class AllianceTrophyRewardConfig
{
    public int GoldBarPerOrangeTrophy { get; set; }
    public int GoldBarPerPurpleTrophy { get; set; }
}
