using Quendrix.Model.Rewards;

namespace Quendrix.Server.Alliance;

/// <param name="Club">Who gave.</param>
public sealed record ItemGiven(Guid Club, Guid Alliance, DateTime Time, Guid Receiver, InAppItemType Item, int Amount) : AllianceNews(Club, Alliance, Time);
