namespace Quendrix.Model.Alliance;

/// <summary>What an alliance of a level may have.</summary>
public sealed class AllianceLevelConfig
{
    public int Level { get; set; }
    public int Member { get; set; }
    public int ViceCaptian { get; set; }

    /// <summary>The fund it takes to reach this level.</summary>
    public int FundRequired { get; set; }
}
