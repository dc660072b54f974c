namespace Quendrix.Server.Alliance;

/// <summary>Somebody has changed what the others only see on their pages, as its message or its squad.</summary>
public sealed record AllianceChanged(Guid Club, Guid Alliance, DateTime Time) : AllianceNews(Club, Alliance, Time);
