namespace Quendrix.Model.Squad.Moves;

/// <summary>A place in a squad that a player can have, and from which he can go to another. Equal ones are the same place.</summary>
public abstract record SquadSpot
{
    /// <summary>On the field, in the formation that is shown.</summary>
    public sealed record Field(string Position) : SquadSpot;

    /// <summary>Among the substitutes and reserves.</summary>
    public sealed record Bench(SquadRole Role) : SquadSpot;

    /// <summary>In the batting order, from 0.</summary>
    public sealed record Batter(int Place) : SquadSpot;

    /// <summary>One of the overs, from 0.</summary>
    public sealed record Over(int Number) : SquadSpot;

    /// <summary>Among those who can be given overs.</summary>
    public sealed record Bowler(Guid Player) : SquadSpot;

    /// <summary>In the list of the whole squad.</summary>
    /// <param name="InOrder">The eleven are numbered as they bat there.</param>
    public sealed record Row(Guid Player, bool InOrder) : SquadSpot;
}
