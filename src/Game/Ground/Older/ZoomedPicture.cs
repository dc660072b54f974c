using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Ground.Older;

/// <summary>A flat ground that comes closer, until one of its places stands in the left half of the view.</summary>
internal sealed class ZoomedPicture : Element
{
    /// <summary>Where the card of a building stands beside it.</summary>
    public static readonly Place CardPlace = Place.TopRight(24, 24, BuildingCard.CardWidth, float.NaN);

    private static readonly Vector2 PictureSize = new(1300, 800);

    private const float Seconds = 1;
    private const float Left = -0.2f;

    public ZoomedPicture()
    {
        Place = Place.Center(PictureSize.X, PictureSize.Y);
        Add(new Panel { Place = Place.Fill, Fill = new Fill(0xFF2E7D57, 0xFF2A7552), Radius = 40 });
    }

    /// <param name="place">From the middle of the picture.</param>
    public void ZoomTo(Vector2 place, float scale, bool makesRoom)
    {
        var (from, to) = (Position, -place * scale + new Vector2(makesRoom ? Left * ParentElement!.ActualSize.X : 0, 0));
        var start = Scale.X;
        Animate(Seconds, progress =>
        {
            Position = Vector2.Lerp(from, to, progress);
            Scale = new Vector2(float.Lerp(start, scale, progress));
        }, EaseType.easeInSine, property: nameof(ZoomTo));
    }

    public void ZoomOut() => ZoomTo(Vector2.Zero, 1, makesRoom: false);
}
