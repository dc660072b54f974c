namespace Quendrix.Server.Alliance;

public sealed record ViceCaptainDemoted(Guid Club, Guid Alliance, DateTime Time) : AllianceNews(Club, Alliance, Time);
