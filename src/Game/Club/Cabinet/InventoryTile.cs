using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>An emblem or a jersey of the inventory. Its foot says, or does, what comes first to mind.</summary>
internal sealed class InventoryTile : Button
{
    public static readonly Vector2 Cell = new(176, 264);

    private const float PaleOpacity = 0.5f;

    private static readonly PanelLook Plain = new() { Fill = Surface.Head, Radius = 18, BorderColor = Surface.Line, BorderWidth = 2 };
    private static readonly PanelLook Worn = Plain with { BorderColor = Surface.Green, BorderWidth = 5 };
    private static readonly PanelLook Pale = Plain with { Fill = Surface.Foot };

    private readonly Image picture;

    public InventoryTile(ClubItemData item, Action press, TileFoot foot)
    {
        var collection = Collection.Of(item);
        (Name, Look, ClipsChildren) = (item.ID, Plain, true);
        Flow = new ColumnFlow { Padding = new Insets(0, 16, 0, 0) };
        Clicked.Add(press);
        Children =
        [
            picture = new Image { Height = 128, Sprite = collection.GetImage(item) },
            new Label
            {
                Text = collection.NameOf(item), Style = Lettering.Medium with { Size = 20 }, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
                TextAlign = Align.Center, VerticalAlign = Align.Center, Height = 0, Grow = 1,
            },
            foot,
            new ItemTag(collection.GetClass(item)) { InFlow = false, Place = Place.TopLeft(10, 10, float.NaN, 32) },
        ];
    }

    public bool IsWorn
    {
        init => Look = value ? Worn : Look;
    }

    /// <summary>The club doesn't have it yet.</summary>
    public bool IsForSale
    {
        init => (Look, picture.Opacity) = value ? (Pale, PaleOpacity) : (Look, picture.Opacity);
    }
}
