/*
 * Draws a ball as two discs in one place and turns a single number, its height, into the shift and
 * size of the upper disc and the opacity of the lower one.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Game.Live.Older;

/// <summary>The ball over its shadow: the higher, the larger it is, and the fainter the shadow.</summary>
internal sealed class LiveMatch2DBall : Element
{
    public const float Measure = 20;

    private const float maxHeight = 500;
    private const float maxScale = 3;

    private readonly Panel shadow = new() { Place = Place.Fill, Fill = SKColors.Black, Radius = Measure / 2 };
    private readonly Panel ballImage = new() { Place = Place.Fill, Fill = SKColors.White, Radius = Measure / 2 };

    public LiveMatch2DBall() => Children = [shadow, ballImage];

    public float BallHeight
    {
        set
        {
            // Heights below 0 count as 0 and those above 500 as 500. At 250 the lift is 0.5: the
            // ball moves 30 right and down, doubles in size, and the shadow's opacity is 0.375.
            var lift = Math.Clamp(value / maxHeight, 0, 1);
            ballImage.Position = new Vector2(lift * 60);
            ballImage.Scale = new Vector2(float.Lerp(1, maxScale, lift));
            shadow.Opacity = float.Lerp(0.6f, 0.15f, lift);
        }
    }
}
