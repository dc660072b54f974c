using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Club.Shop;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops;

/// <summary>What tokens buy besides packs: jerseys and emblems.</summary>
internal sealed class OfficialContent : Column
{
    private const float Highest = 620;

    private readonly Element[] contents = [new ClubShopRegularItemContent(Collection.Jerseys), new ClubShopRegularItemContent(Collection.Emblems)];

    public OfficialContent()
    {
        Height = Highest;
        var tabs = Add(new InnerTabs(Localize("jerseys"), Localize("emblem")));
        foreach (var content in contents) Add(content).Grow = 1;
        tabs.Changed.Add(ShowContent);
        ShowContent(0);
    }

    private void ShowContent(int chosen)
    {
        foreach (var (i, content) in contents.Index()) content.Active = i == chosen;
    }
}
