using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance.League;

public sealed record AllianceLeagueMatchPreviewReply(AllianceLeagueMatchPreviewData AllianceLeagueMatchPreviewData) : ServerReply;
