using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Market;

/// <summary>Where the manager finds players to buy: premium ones for tokens, and the market of his league.</summary>
[Page(Page.Transfer)]
public sealed class Transfer : BaseContentCanvas
{
    public Transfer()
    {
        var tabs = new TabPages((Localize("premium"), static () => new TransferPremiumContent()), (Localize("scout"), static () => new TransferScoutContent()));
        pageNames = ["premium", "scout"];
        contentScrollSnap = new TabSubPages(tabs);
        Add(new Card { Place = Place.Inside(Room), Body = [tabs] });
    }
}
