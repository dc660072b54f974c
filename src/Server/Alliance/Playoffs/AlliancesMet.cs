namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>An alliance has met another one in its league. All matches of the two are over then.</summary>
/// <param name="Club">The captain's.</param>
/// <param name="Rival">The name of the other one.</param>
public sealed record AlliancesMet(Guid Club, Guid Alliance, DateTime Time, string Rival, bool IsWon) : AllianceNews(Club, Alliance, Time);
