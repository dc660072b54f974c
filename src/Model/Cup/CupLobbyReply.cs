using Quendrix.Model.Wire;

namespace Quendrix.Model.Cup;

/// <summary>The cups that run, what clubs have won today, and the results that wait for the manager.</summary>
public sealed record CupLobbyReply(List<CupLobbyData> CupData, List<CupFeedEntry> Feed, List<UnclaimedCupReward> UnClaimedRewards) : ServerReply;
