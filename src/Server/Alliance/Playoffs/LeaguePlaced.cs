namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>The alliance league is over for an alliance.</summary>
/// <param name="Place">From 1.</param>
public sealed record LeaguePlaced(Guid Club, Guid Alliance, DateTime Time, int Place) : AllianceNews(Club, Alliance, Time);
