namespace Quendrix.Model.Squad;

/// <summary>A player's slot in the squad. The numbers 1 to 11 are not used.</summary>
public enum SquadRole
{
    Lineup = 0,
    Substitute1 = 12,
    Substitute2,
    Substitute3,
    Substitute4,
    Reserve1 = 16,
    Reserve2,
    Reserve3,
    Reserve4,
    Reserve5,
    Reserve6,
    Reserve7,
    Reserve8,
    Reserve9,
    Reserve10,
}
