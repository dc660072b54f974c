using Quendrix.Model.Reports;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Cup;

/// <summary>The match was played. It comes with its record for those who watch it, else with the report alone.</summary>
public sealed record CupGameReply(
    CupMatchResultData? CupMatchResultData, MatchReportData? MatchReportData, CupMatchReportData? CupMatchReportData) : ServerReply;
