namespace Quendrix.Server.Alliance;

/// <summary>The alliance has reached a level.</summary>
/// <param name="Club">Who saw to it.</param>
public sealed record AllianceRose(Guid Club, Guid Alliance, DateTime Time, int Level) : AllianceNews(Club, Alliance, Time);
