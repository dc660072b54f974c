namespace Quendrix.Model.Squad;

/// <summary>One player's slot in the squad, and where he stands in each formation while he is in the line-up.</summary>
public class UnitLineUp
{
    public Guid PlayerID;
    public SquadRole Role;
    public string? RegularLineUp;
    public string? PowerPlayLineUp;

    public string? PositionIn(bool isPowerPlay) => isPowerPlay ? PowerPlayLineUp : RegularLineUp;
}
