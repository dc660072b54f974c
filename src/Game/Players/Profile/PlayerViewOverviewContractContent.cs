using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Profile;

/// <summary>The foot of the card of a player who is for sale: what he costs, and the button that signs him.</summary>
internal sealed class PlayerViewOverviewContractContent : Row, IShowsModel
{
    private readonly ShownPlayer player;
    private readonly Fact wage = new(Localize("wage"));
    private readonly Fact contract = new(Localize("contract"));
    private readonly Amount cash = new(UIManager.IconType.Money);
    private readonly Amount tokens = new(UIManager.IconType.Token);

    public PlayerViewOverviewContractContent(ShownPlayer player, Action sign) : base(20)
    {
        this.player = player;
        Grow = 1;
        if (player.Offer!.Buyer is { } buyer)
            Children = [wage, new Gap(), new Label { Text = Localize("signed_by", buyer.ClubName), Style = Lettering.Strong }];
        else
            Children = [wage, contract, new Gap(), cash, tokens, new TextButton(Localize("sign"), sign) { Weight = ButtonWeight.Gold }];
    }

    public void ShowModel()
    {
        var (view, price) = (player.View, Signing.GetPrice(player.Offer!));
        wage.Value = view.Wage.FormatNumberToMillions(isPositiveOnly: false);
        contract.Value = Localize("seasons_left", view.ContractDuration);
        cash.Active = price.Cash > 0;
        cash.Number = price.Cash;
        tokens.Number = price.Tokens;
    }
}
