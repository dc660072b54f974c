using Quendrix.Model.Matches;
using Quendrix.Model.Squads;

namespace Quendrix.Server.World;

/// <summary>A club as it goes into a match.</summary>
internal sealed record MatchSide(SquadData Squad, IReadOnlyList<MatchResult> Form);
