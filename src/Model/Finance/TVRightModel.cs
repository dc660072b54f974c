namespace Quendrix.Model.Finance;

/// <summary>The club's TV-rights contract.</summary>
public sealed class TVRightModel
{
    public DateTime StartDate { get; set; }
    public DateTime LastClaimedDate { get; set; }
    public int ActivePeriod { get; set; }
    public TVRightOption Option { get; set; }
}
