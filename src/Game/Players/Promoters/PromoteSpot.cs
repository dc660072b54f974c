namespace Quendrix.Game.Players.Promoters;

/// <summary>A place on the agency's page: a player in the list, or one of the promoters' slots.</summary>
internal sealed record PromoteSpot(Guid Player, int? Slot = null);
