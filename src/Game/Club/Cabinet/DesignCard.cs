using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Editors;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>Some of the emblems or jerseys that the club could have, and a way to make one.</summary>
internal sealed class DesignCard : Card, IShowsModel
{
    private const float PictureSize = 116;

    private readonly Collection collection;
    private readonly Image left = new() { Place = Place.Center(PictureSize, PictureSize, x: -58) };
    private readonly Image right = new() { Place = Place.Center(PictureSize, PictureSize, x: 58) };
    private readonly Image worn = new() { Place = Place.Center(PictureSize * 1.25f, PictureSize * 1.25f) };

    public DesignCard(Collection collection)
    {
        this.collection = collection;
        (Width, Grow) = (0, 1);
        Padding = new Insets(12, 16);
        Spacing = 10;
        Body =
        [
            new Element { Grow = 1, Children = [left, right, worn] },
            new DesignButton(collection),
        ];
    }

    public void ShowModel()
    {
        var (own, ready) = (collection.Owned.ToList(), collection.Catalogue.ToList());
        worn.Sprite = own.Find(item => item.ID == collection.ActiveID) is { } active ? collection.GetImage(active) : null;
        var others = own.Where(item => item.ID != collection.ActiveID).Reverse().Concat(ready).Take(2).ToList();
        foreach (var (image, i) in new[] { (left, 0), (right, 1) })
            image.Sprite = others.ElementAtOrDefault(i) is { } other ? collection.GetImage(other) : null;
    }
}
