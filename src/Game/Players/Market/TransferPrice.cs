using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Market;

/// <summary>What a player of the market costs, or the club that has signed him.</summary>
internal sealed class TransferPrice : Row
{
    private readonly JointPrice price = new();
    private readonly Label buyer = new() { Style = Lettering.Small, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2, TextAlign = Align.Center };

    public TransferPrice() : base(align: Align.Center) => Children = [price, buyer];

    public void Show(PlayerData player, TransferPlayerData? sold)
    {
        price.Active = sold is null;
        price.Show(player.MarketValue, player.TokenPrice);
        buyer.Active = sold is not null;
        if (sold is not null) buyer.Text = Localize("signed_by", sold.ClubName);
    }
}
