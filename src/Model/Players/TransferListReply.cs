using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

/// <param name="TransferPlayers">All that are on the market.</param>
/// <param name="SoldPlayers">Those of them who have found a club.</param>
public sealed record TransferListReply(List<PlayerData> TransferPlayers, List<TransferPlayerData> SoldPlayers) : ServerReply;
