using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Shops;

/// <summary>A tab of the shop in a card as large as the page's.</summary>
internal sealed class ShownTab : Card
{
    public ShownTab(Element content)
    {
        (Place, Order, Padding) = (Place.Inside(BaseContentCanvas.Room), 5, default);
        content.Grow = 1;
        Body = [content];
    }
}
