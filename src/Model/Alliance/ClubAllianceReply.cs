using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <summary>Whether the club is in an alliance, and in which. All of it as texts.</summary>
public sealed record ClubAllianceReply(Dictionary<string, string> ClubAllianceData) : ServerReply;
