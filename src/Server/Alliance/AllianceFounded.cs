namespace Quendrix.Server.Alliance;

public sealed record AllianceFounded(Guid Club, Guid Alliance, DateTime Time) : AllianceNews(Club, Alliance, Time);
