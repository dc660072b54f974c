using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Server.Players;

/// <summary>A player for sale.</summary>
public sealed class Offer
{
    public PlayerData Player { get; set; } = new();

    /// <summary>When he leaves the market, sold or not.</summary>
    public DateTime Until { get; set; }

    /// <summary>When one of the computer's clubs signs him, if nobody else was quicker.</summary>
    public DateTime? RivalComes { get; set; }

    /// <summary>Null while he can be had.</summary>
    public TransferPlayerData? Buyer { get; set; }

    internal void Sell(ClubData buyer) => Buyer = new TransferPlayerData
    {
        PlayerID = Player.ID, ClubName = buyer.Name, Jersey = buyer.GetActiveJerseyData(),
    };
}
