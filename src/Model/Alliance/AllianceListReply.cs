using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <summary>The alliances of a channel, without their keys.</summary>
public sealed record AllianceListReply(List<AllianceData> AllianceList) : ServerReply;
