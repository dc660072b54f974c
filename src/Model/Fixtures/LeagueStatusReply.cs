using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>Where the season stands.</summary>
public sealed record LeagueStatusReply(LeagueStatusModel LeagueStatus) : ServerReply;
