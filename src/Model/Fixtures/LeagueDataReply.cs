using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>Who plays in a league.</summary>
public sealed record LeagueDataReply(LeagueData LeagueData) : ServerReply;
