using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;

namespace Quendrix.Server.World;

/// <summary>A club as it goes into a match.</summary>
internal sealed record MatchSide(SquadData Squad, IReadOnlyList<MatchResult> Form);
