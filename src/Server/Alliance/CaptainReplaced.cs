namespace Quendrix.Server.Alliance;

/// <param name="Club">Who leads the alliance now.</param>
/// <param name="OldCaptain">Stays as a plain member.</param>
public sealed record CaptainReplaced(Guid Club, Guid Alliance, DateTime Time, Guid OldCaptain) : AllianceNews(Club, Alliance, Time);
