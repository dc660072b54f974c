using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Profile;

/// <summary>How long one of the manager's own players stays, what he costs and would bring, and what follows from it.</summary>
internal sealed class PlayerViewContractContent : Column, IShowsModel
{
    private readonly ShownPlayer player;

    public PlayerViewContractContent(ShownPlayer player) : base(8, new Insets(40, 24)) => this.player = player;

    public void ShowModel()
    {
        this.DestroyChildren();
        if (player.Own is not { } own) return;
        Add(Line("contract", new Label { Text = Contracts.Describe(own), Style = Lettering.Strong }));
        Add(Line("wage_per_match", Money(own.Wage)));
        if (Contracts.CanRenew(own)) Add(Line("contract_fee", Money(own.ContractRenewCost)));
        Add(Line("market_value", Money(own.MarketValue)));
        Add(Line("you_will_earn", Money(own.SellingPrice)));
        Add(Line("fame", new Label { Text = Localize($"fame_{TitleOf(own)}"), Style = Lettering.Strong }));
        Add(new Gap());
        foreach (var remark in Advise(own)) Add(remark);
    }

    private static string TitleOf(PlayerData player) =>
        DataManager.Instance.ClubFameSettings.GetPlayerFameTitle(player.PlayerFame) ?? "Unknown";

    private static IEnumerable<Remark> Advise(PlayerData player)
    {
        if (Contracts.WhyNotSell(player) is { } reason) yield return new Remark(reason, isGood: false);
        if (player.Age >= player.RetireAge) yield return new Remark(Localize("player_retire_this"), isGood: false);
        else if (player.ContractDuration <= 1) yield return new Remark(Localize("contract_ends"), isGood: false);
        else if (player.NewContractUntil > DataManager.Instance.ServerTime)
            yield return new Remark(Localize("contract_new", TimeFormat.GetDate(TimeFormat.ToLocal(player.NewContractUntil))), isGood: null);
        else if (Contracts.WhyNotSell(player) is null) yield return new Remark(Localize("contract_runs"));
    }

    private static Amount Money(decimal amount) => new(UIManager.IconType.Money, amount);

    private static Row Line(string name, Element value) => new(20)
    {
        Height = 40, Children = [new Label { Text = Localize(name), Style = Lettering.Body with { Color = Ink.Soft }, Width = 420 }, value],
    };
}
