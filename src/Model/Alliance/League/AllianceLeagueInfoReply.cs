using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance.League;

/// <param name="AllianceLeagueInfo">The league's alliances by their ids.</param>
public sealed record AllianceLeagueInfoReply(Dictionary<Guid, AllianceInfoModel> AllianceLeagueInfo) : ServerReply;
