using Quendrix.Model.Wire;

namespace Quendrix.Model.Reports;

/// <summary>What a match that is over was like. Without success the server has no report of it.</summary>
public sealed record MatchReportReply(bool Success, MatchReportData? MatchReportData, MatchReward? MatchRewardData) : ServerReply;
