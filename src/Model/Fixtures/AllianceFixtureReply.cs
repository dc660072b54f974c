using Quendrix.Model.Alliance;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>The club's matches for its alliance.</summary>
public sealed record AllianceFixtureReply(List<MatchData> MyAllianceLeagueFixture, AllianceLeagueStatus AllianceLeagueStatusCurrentPeriod) : ServerReply;
