/*
 * Builds one tile of a shop grid as a column: picture, name, a stretch of empty room, then the
 * foot that the caller hands in. The constructor for an item asks the item's Collection for
 * picture and name, chains to the general constructor, then adds the tag. A tile without an item,
 * such as the one that leads to the editor, uses the general constructor directly. IsMarked and
 * Lock are set in an object initializer, so they work on a tile that is already complete.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <summary>An emblem or a jersey among others. A press leads to what can be done with it.</summary>
internal sealed class ClubShopItemNode : Button
{
    /// <summary>
    /// The shop's grid takes its cell size from here, so contents must fit: 304 less the padding of
    /// 40 and 12 leaves 252 in height, and the picture takes 158 of that.
    /// </summary>
    public static readonly Vector2 Cell = new(232, 304);

    private static readonly PanelLook Plain = new() { Fill = Surface.Head, Radius = 20, BorderColor = Surface.Line, BorderWidth = 2 };
    private static readonly PanelLook Marked = Plain with { BorderColor = Surface.Green, BorderWidth = 5 };

    /// <param name="foot">Below its name, as a price.</param>
    public ClubShopItemNode(ClubItemData item, Action press, Element foot)
        : this(Collection.Of(item).GetImage(item), Collection.Of(item).NameOf(item), press, foot)
    {
        Name = item.ID;
        // Out of the flow, so the tag lies in the corner and moves nothing in the column.
        Add(new ItemTag(Collection.Of(item).GetClass(item)) { InFlow = false, Place = Place.TopLeft(12, 12, float.NaN, 32) });
    }

    public ClubShopItemNode(Sprite picture, string name, Action press, Element foot)
    {
        Look = Plain;
        Flow = new ColumnFlow { Spacing = 4, Padding = new Insets(14, 40, 14, 12), Horizontal = Align.Center };
        Clicked.Add(press);
        Add(new Image { Width = 158, Height = 158, Sprite = picture });
        Add(new Label { Text = name, Style = Lettering.Medium with { Size = 23 }, SmallestSize = Lettering.Smallest });
        // Takes up the height that is left, which keeps the foot at the bottom.
        Add(new Element { Grow = 1 });
        Add(foot);
    }

    /// <summary>The club wears it.</summary>
    public bool IsMarked
    {
        init => Look = value ? Marked : Plain;
    }

    /// <summary>The manager's level and the one that it takes, as "1/5": covers what can't be had yet.</summary>
    public string Lock
    {
        init
        {
            // Empty means that nothing is locked, so callers can set this for any item without
            // asking first.
            if (value.Length == 0) return;
            // The cover lets the pointer through, so a locked tile can still be pressed and shows
            // its offer.
            Add(new Panel
            {
                InFlow = false, Place = Place.Top(64, 2, 134), Fill = new SkiaSharp.SKColor(0xD80D3B2E), CatchesPointer = false,
                Flow = new ColumnFlow { Vertical = Align.Center, Padding = new Insets(6, 0) },
                Children =
                [
                    new Label
                    {
                        Text = Localize("manager_level_to_unlock"), Style = Lettering.Small with { Color = Ink.White },
                        SmallestSize = Lettering.Smallest, TextAlign = Align.Center,
                    },
                    new Row(8, align: Align.Center)
                    {
                        Children =
                        [
                            new Image { Width = 22, Height = 22, SpriteName = "lock", Tint = Ink.White },
                            new Label { Text = value, Style = Lettering.Strong with { Size = 22, Color = Ink.White } },
                        ],
                    },
                ],
            });
        }
    }
}
