namespace Quendrix.Server.Alliance;

/// <summary>A club asks to be let in, or its request is gone.</summary>
public sealed record ApplicationsChanged(Guid Club, Guid Alliance, DateTime Time) : AllianceNews(Club, Alliance, Time);
