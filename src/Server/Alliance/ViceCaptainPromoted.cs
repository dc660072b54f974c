namespace Quendrix.Server.Alliance;

public sealed record ViceCaptainPromoted(Guid Club, Guid Alliance, DateTime Time) : AllianceNews(Club, Alliance, Time);
