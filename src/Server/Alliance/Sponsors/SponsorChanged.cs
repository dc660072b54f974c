namespace Quendrix.Server.Alliance.Sponsors;

/// <summary>A leader has signed a sponsor, or cancelled it.</summary>
public sealed record SponsorChanged(Guid Club, Guid Alliance, DateTime Time, string Sponsor, bool IsSigned) : AllianceNews(Club, Alliance, Time);
