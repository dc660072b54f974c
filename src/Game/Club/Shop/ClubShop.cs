using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Shop;

/// <summary>Everything that a club can buy, in tabs that whoever sells something brings along.</summary>
[Page(Page.ClubShop)]
public sealed class ClubShop : BaseContentCanvas, IShowsModel
{
    private readonly IShopTab[] shopTabs = [.. Implementations<IShopTab>.MakeAll().OrderBy(static tab => tab.Order)];
    private readonly TabPages pages;

    public ClubShop()
    {
        pages = new TabPages([.. shopTabs.Select(static tab => (Localize(tab.Name), (Func<Element>)tab.Create))]);
        pageNames = [.. shopTabs.Select(static tab => tab.Name)];
        contentScrollSnap = new TabSubPages(pages);
        HighestHeight = float.PositiveInfinity;
        Add(new Card { Place = Place.Inside(Room), Body = [pages] });
    }

    /// <summary>A tab can come and go, as that of the alliance does.</summary>
    public void ShowModel()
    {
        foreach (var (i, tab) in shopTabs.Index()) pages.Tabs.SetOpen(i, tab.IsOpen);
    }
}
