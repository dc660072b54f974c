using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>The table of a league.</summary>
public sealed record LeagueStandingReply(LeagueStandingData LeagueStandingData) : ServerReply;
