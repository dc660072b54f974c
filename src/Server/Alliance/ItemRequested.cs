using Quendrix.Model.Rewards;

namespace Quendrix.Server.Alliance;

/// <summary>A member asks the others for packs.</summary>
public sealed record ItemRequested(Guid Club, Guid Alliance, DateTime Time, InAppItemType Item) : AllianceNews(Club, Alliance, Time);
