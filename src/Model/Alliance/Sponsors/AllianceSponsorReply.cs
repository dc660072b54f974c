using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance.Sponsors;

/// <summary>All sponsors as they are now, whatever was asked of them.</summary>
public sealed record AllianceSponsorReply(AllianceError AllianceError, AllianceSponsorContent Content) : ServerReply;
