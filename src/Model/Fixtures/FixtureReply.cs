using Quendrix.Model.Alliance;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>The matches of the season and of friends, and where the alliance league stands.</summary>
public sealed record FixtureReply(
    List<MatchData> MyFixture, List<MatchData>? FriendFixture, List<MatchData>? LeagueFixture, Guid? AllianceLeagueID,
    AllianceLeagueStatus? AllianceLeagueStatusCurrentPeriod) : ServerReply;
