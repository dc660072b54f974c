namespace Quendrix.Model.Cup;

/// <summary>Where the clubs of a cup stand, and what places pay.</summary>
public sealed class CupLeaderboard
{
    /// <summary>The first place first.</summary>
    public List<Participant> Participants { get; set; } = [];
    public PayoutSpecificationPerCup PayoutSpecificationPerCup { get; set; } = new();
}
