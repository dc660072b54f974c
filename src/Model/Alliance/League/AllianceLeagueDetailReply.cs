using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance.League;

public sealed record AllianceLeagueDetailReply(AllianceLeagueDetailModel AllianceLeagueDetail) : ServerReply;
