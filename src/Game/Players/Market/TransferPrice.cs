using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Market;

/// <summary>What a player of the market costs, or the club that has signed him.</summary>
internal sealed class TransferPrice : Row
{
    private readonly Amount cash = new(UIManager.IconType.Money);
    private readonly Amount tokens = new(UIManager.IconType.Token);
    private readonly Label buyer = new() { Style = Lettering.Small, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2, TextAlign = Align.Center };

    public TransferPrice() : base(20, align: Align.Center)
    {
        Add(cash);
        Add(tokens);
        Add(buyer);
    }

    public void Show(PlayerData player, TransferPlayerData? sold)
    {
        cash.Active = tokens.Active = sold is null;
        cash.Number = player.MarketValue;
        tokens.Number = player.TokenPrice;
        buyer.Active = sold is not null;
        if (sold is not null) buyer.Text = Localize("signed_by", sold.ClubName);
    }
}
