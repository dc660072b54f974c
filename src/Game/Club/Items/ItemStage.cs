/*
 * Sets an item's picture in the middle of a Showcase with its tag in the corner, both looked up
 * through the item's Collection.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <summary>One emblem or jersey, large.</summary>
internal sealed class ItemStage : Showcase
{
    private const float PictureSize = 360;

    public ItemStage(ClubItemData item)
    {
        var collection = Collection.Of(item);
        Height = 420;
        // Leaves 30 above and below, as 420 less 360 is 60.
        Add(Picture = new Image { Place = Place.Center(PictureSize, PictureSize), Sprite = collection.GetImage(item) });
        Add(new ItemTag(collection.GetClass(item)) { Place = Place.TopLeft(20, 20, float.NaN, 32) });
    }

    public Image Picture { get; }
}
