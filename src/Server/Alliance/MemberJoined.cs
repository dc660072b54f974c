namespace Quendrix.Server.Alliance;

public sealed record MemberJoined(Guid Club, Guid Alliance, DateTime Time) : AllianceNews(Club, Alliance, Time);
