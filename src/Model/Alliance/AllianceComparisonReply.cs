using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <param name="MyAllianceCompareData">Null for a club without an alliance.</param>
public sealed record AllianceComparisonReply(AllianceCompareData? MyAllianceCompareData, AllianceCompareData OpponentAllianceCompareData) : ServerReply;
