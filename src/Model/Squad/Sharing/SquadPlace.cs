namespace Quendrix.Model.Squad.Sharing;

/// <summary>One of the places that a squad has for a player, or one of its tactics.</summary>
/// <param name="Number">The role on the bench, or the place in an order.</param>
/// <param name="Name">The position on the field, or the tactic.</param>
internal readonly record struct SquadPlace(SquadPart Part, int Number = 0, string Name = "")
{
    public bool IsReserve => Part == SquadPart.Bench && SquadData.IsReserve((SquadRole)Number);

    /// <summary>A player who comes or goes there changes his place elsewhere too: on the field, in the orders, in the other formation.</summary>
    public bool LeadsElsewhere => Part is SquadPart.Bench or SquadPart.Keeping || this is { Part: SquadPart.Bowling, Number: 0 };
}
