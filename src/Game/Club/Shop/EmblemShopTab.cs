using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Club.Shop;

internal sealed class EmblemShopTab : IShopTab
{
    public string Name => "emblem";

    public int Order => 2;

    public Element Create() => new ClubShopRegularItemContent(Collection.Emblems);
}
