namespace Quendrix.Server.Alliance;

/// <summary>The leaders have parted with a member.</summary>
public sealed record MemberRemoved(Guid Club, Guid Alliance, DateTime Time) : AllianceNews(Club, Alliance, Time);
