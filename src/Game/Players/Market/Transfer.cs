using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Market;

/// <summary>Where the manager finds players to buy: premium ones for tokens, and the market of his league.</summary>
[Page(Page.Transfer)]
public sealed class Transfer : BaseContentCanvas
{
    private const float PremiumHeight = 1640;

    public Transfer()
    {
        HighestHeight = float.PositiveInfinity;
        var tabs = new TabPages((Localize("premium"), static () => new TransferPremiumContent()), (Localize("scout"), static () => new TransferScoutContent()));
        pageNames = ["premium", "scout"];
        contentScrollSnap = new TabSubPages(tabs);
        var card = Add(new Card { Place = TopOfRoom, HighestHeight = PremiumHeight, Body = [tabs] });
        tabs.Tabs.Changed.Add(tab => card.HighestHeight = tab == 0 ? PremiumHeight : float.PositiveInfinity);
    }
}
