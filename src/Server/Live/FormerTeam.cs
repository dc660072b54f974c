using Quendrix.Model.Squad;

namespace Quendrix.Server.Live;

/// <summary>Who played for a club until then, without the reserves.</summary>
public sealed record FormerTeam(DateTime Until, SquadData Squad);
