using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Shops;

/// <summary>The first tab of the club shop.</summary>
internal sealed class DealTab : IShopTab
{
    public string Name => "deals";

    public int Order => 0;

    public Element Create() => new ClubShopDealContent();
}
