using Quendrix.Model.Reports;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Live;

/// <summary>
/// A whole match, from its start on. What it brings the club is credited when the match is confirmed or over, not by this.
/// </summary>
public sealed record LiveMatchReply(MatchRecord MatchResultData, MatchReportData MatchReportData, MatchReward? MatchRewardData) : ServerReply;
