using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops;

/// <summary>So many tokens, perhaps with a tag that recommends them.</summary>
internal sealed class TokenPackageDetail : Panel
{
    private const int Recommended = 80;
    private const int BestValue = 1031;

    /// <param name="size">Its place among the packages, from 1.</param>
    public TokenPackageDetail(int amount, int size)
    {
        (Width, Grow, Height, Fill, Radius, BorderColor, BorderWidth) = (0, 1, 250, Surface.Head, 20, Surface.Line, 2);
        Add(new Column(6, new Insets(12, 44, 12, 16), Align.Center, Align.Center)
        {
            Place = Place.Fill, Children = [new PackPicture(UIManager.IconType.Token, size), new Label { Text = $"{amount}", Style = Lettering.Title }],
        });
        if (amount is Recommended or BestValue) Add(new ShopTag(amount == Recommended ? ShopTag.TAG.RECOMMENT : ShopTag.TAG.BESTDEAL));
    }
}
