using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops;

/// <summary>A heap of the things in a pack: the more there are, the more lie there.</summary>
internal sealed class PackPicture : Element
{
    private const float Side = 76;

    /// <summary>Where each further one lies, from the middle; those behind come first.</summary>
    private static readonly (float X, float Y)[][] Heaps =
    [
        [(0, 0)],
        [(-26, 8), (26, -4)],
        [(0, 24), (-36, -8), (36, -10)],
        [(-24, 26), (26, 24), (-46, -12), (42, -14)],
        [(0, 34), (-44, 18), (44, 16), (-24, -16), (26, -18)],
    ];

    /// <param name="size">From 1.</param>
    public PackPicture(UIManager.IconType type, int size)
    {
        (Width, Height) = (190, 140);
        foreach (var (x, y) in Heaps[Math.Clamp(size, 1, Heaps.Length) - 1])
            Add(new Image { Place = Place.Center(Side, Side, x, y), SpriteName = type.SpriteName() });
    }
}
