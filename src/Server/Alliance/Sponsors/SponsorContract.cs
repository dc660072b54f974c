namespace Quendrix.Server.Alliance.Sponsors;

/// <summary>Since when a sponsor supports an alliance, and until when.</summary>
public sealed record SponsorContract(DateTime SignedTime, DateTime UnsignedTime = default);
