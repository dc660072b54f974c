using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Club.Shop;

internal sealed class JerseyShopTab : IShopTab
{
    public string Name => "jerseys";

    public int Order => 1;

    public Element Create() => new ClubShopRegularItemContent(Collection.Jerseys);
}
