namespace Quendrix.Model.Squad.Sharing;

/// <summary>Something that was done to a squad in one go, as two players who have changed places.</summary>
public sealed record SquadChange(SquadPart Part, IReadOnlyList<Guid> Players);
