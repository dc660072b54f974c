using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Model.Club;

namespace Quendrix.Game.Ui.Style;

/// <summary>Says above something on sale what is special about it.</summary>
public sealed class ShopTag : Panel
{
    private const float TagHeight = 40;

    public ShopTag(TAG tag)
    {
        (Place, Radius, Fill) = (Place.Top(TagHeight), TagHeight / 2, FillOf(tag));
        Add(new Label
        {
            Place = Place.Inside(new Insets(12, 0)), Text = Localize($"shop_tag_{tag}"), SmallestSize = Lettering.Smallest, TextAlign = Align.Center,
            VerticalAlign = Align.Center,
            Style = Lettering.Small with { Weight = FontWeight.Bold, Color = tag is TAG.RECOMMENT or TAG.BESTDEAL ? ButtonWeight.Gold.TextColor : Ink.White },
        });
    }

    public enum TAG { LEGACY, FREE, OFFICIAL, PREMIUM, RECOMMENT, BESTDEAL }

    /// <summary>Null for what is nothing special.</summary>
    public static ShopTag? Of(ShopItemClass itemClass) => itemClass switch
    {
        ShopItemClass.PREMIUM => new ShopTag(TAG.PREMIUM),
        ShopItemClass.CLUBFAME or ShopItemClass.CLUBFAME_EVENT => new ShopTag(TAG.LEGACY),
        ShopItemClass.FREE => new ShopTag(TAG.FREE),
        ShopItemClass.OFFICIAL => new ShopTag(TAG.OFFICIAL),
        _ => null,
    };

    private static Fill FillOf(TAG tag) => tag switch
    {
        TAG.LEGACY => new Fill(0xFFB5652B, 0xFF7A3B14),
        TAG.FREE => ButtonWeight.Main.Look.Fill,
        TAG.OFFICIAL => new Fill(0xFF2E86D1, 0xFF14599A),
        TAG.PREMIUM => new Fill(0xFF8A5CD6, 0xFF5B33A0),
        _ => ButtonWeight.Gold.Look.Fill,
    };
}
