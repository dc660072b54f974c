using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance.League;

public sealed record AllianceLeagueTableReply(AllianceLeagueTableData AllianceLeagueTableData) : ServerReply;
