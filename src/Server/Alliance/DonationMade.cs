namespace Quendrix.Server.Alliance;

/// <param name="Cash">In thousands.</param>
public sealed record DonationMade(Guid Club, Guid Alliance, DateTime Time, int Cash) : AllianceNews(Club, Alliance, Time);
