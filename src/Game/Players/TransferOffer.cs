using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>A player for sale.</summary>
/// <param name="IsPremium">Only this club is offered him, and he costs tokens only.</param>
/// <param name="Buyer">The club that was quicker; null while he can be had.</param>
public sealed record TransferOffer(PlayerData Player, bool IsPremium = false, TransferPlayerData? Buyer = null);
