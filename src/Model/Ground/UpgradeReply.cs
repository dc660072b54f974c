using Quendrix.Model.Wire;

namespace Quendrix.Model.Ground;

/// <summary>The builders have begun.</summary>
public sealed record UpgradeReply(DateTime FacilityDoneDate) : ServerReply;
