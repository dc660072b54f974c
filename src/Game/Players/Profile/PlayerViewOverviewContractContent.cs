using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Profile;

/// <summary>The foot of the card of a player who is for sale: what he costs, and the button that signs him.</summary>
internal sealed class PlayerViewOverviewContractContent : Row, IShowsModel
{
    private readonly ShownPlayer player;
    private readonly Fact wage = new(Localize("wage"));
    private readonly Fact contract = new(Localize("contract"));
    private readonly JointPrice price = new();

    public PlayerViewOverviewContractContent(ShownPlayer player, Action sign) : base(20)
    {
        this.player = player;
        Grow = 1;
        if (player.Offer!.Buyer is { } buyer)
            Children = [wage, new Gap(), new Label { Text = Localize("signed_by", buyer.ClubName), Style = Lettering.Strong }];
        else
            Children = [wage, contract, new Gap(), price, new TextButton(Localize("sign"), sign) { Weight = ButtonWeight.Gold }];
    }

    public void ShowModel()
    {
        var (view, (cash, tokens)) = (player.View, Signing.GetPrice(player.Offer!));
        wage.Value = view.Wage.FormatNumberToMillions(isPositiveOnly: false);
        contract.Value = Localize("seasons_left", view.ContractDuration);
        price.Show(cash, tokens);
    }
}
