namespace Quendrix.Server.Alliance;

public sealed record MemberLeft(Guid Club, Guid Alliance, DateTime Time) : AllianceNews(Club, Alliance, Time);
