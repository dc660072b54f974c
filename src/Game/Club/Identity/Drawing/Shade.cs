using SkiaSharp;

namespace Quendrix.Game.Club.Identity.Drawing;

/// <summary>How light colours look, which decides what can be read on them.</summary>
internal static class Shade
{
    /// <summary>From 0 for black to 255 for white.</summary>
    public static float Of(SKColor color) => color.Red * 0.3f + color.Green * 0.59f + color.Blue * 0.11f;

    /// <summary>The one of two colours that stands out more from all of a ground.</summary>
    public static SKColor MoreLegible(SKColor one, SKColor other, SKColor[] ground) =>
        Distance(one, ground) >= Distance(other, ground) ? one : other;

    private static float Distance(SKColor color, SKColor[] ground) => ground.Min(below => Math.Abs(Of(below) - Of(color)));
}
