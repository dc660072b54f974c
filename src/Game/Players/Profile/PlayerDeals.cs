using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Profile;

/// <summary>
/// The foot of a card: what the player costs and how long he stays. His own manager can renew the contract or let him go, or
/// reads why he can't.
/// </summary>
internal sealed class PlayerDeals : Row, IShowsModel, IExplained
{
    private readonly ShownPlayer player;
    private readonly Fact value = new(Localize("market_value"));
    private readonly Fact wage = new(Localize("wage"));
    private readonly Fact contract = new(Localize("contract"));
    private readonly TextButton renewButton;
    private readonly TextButton sellNowButton;
    private readonly TextButton sackButton;

    public PlayerDeals(ShownPlayer player) : base(16)
    {
        this.player = player;
        Grow = 1;
        renewButton = new TextButton(Localize("renew"), Of(Contracts.Renew)) { Weight = ButtonWeight.Outlined };
        sellNowButton = new TextButton(Localize("sell"), Of(Contracts.Sell)) { Weight = ButtonWeight.Gold };
        sackButton = new TextButton(Localize("sack"), Of(Contracts.Sack)) { Weight = ButtonWeight.Danger };
        Children = [value, wage, contract, new Gap(), renewButton, sellNowButton, sackButton];
    }

    public Element? Explain() => player.Own is { } own && Contracts.WhyNotSell(own) is { } reason ? HintBubble.Text(reason) : null;

    public void ShowModel()
    {
        var (view, own) = (player.View, player.Own);
        value.Value = view.MarketValue.FormatNumberToMillions(isPositiveOnly: false);
        wage.Value = view.Wage.FormatNumberToMillions(isPositiveOnly: false);
        contract.Active = own is not null;
        contract.Value = own is null ? "" : Contracts.Describe(own);
        renewButton.Active = own is not null && Contracts.CanRenew(own);
        sellNowButton.Active = own is { ContractDurationWithAge: > 1 };
        sackButton.Active = own is { ContractDurationWithAge: <= 1 };
        // Whom the manager may lose is one to keep.
        var canStay = own is { ContractDurationWithAge: <= 1 } && Contracts.CanRenew(own);
        (renewButton.Weight, sackButton.Weight) = canStay ? (ButtonWeight.Main, ButtonWeight.Outlined) : (ButtonWeight.Outlined, ButtonWeight.Danger);
        sellNowButton.Interactable = sackButton.Interactable = own is not null && Contracts.WhyNotSell(own) is null;
    }

    /// <summary>He may leave while a button is being pressed.</summary>
    private Action Of(Action<PlayerData> deal) => () =>
    {
        if (player.Own is { } own) deal(own);
    };
}
