using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>Reads colours, and knows what can be read on them.</summary>
internal static class Shade
{
    /// <summary>In place of colours that nobody knows.</summary>
    public static readonly SKColor Unknown = 0xFF98A59F;

    /// <summary>For clubs that nobody knows.</summary>
    public static readonly Fill Blank = new(0xFFB9C4BF, Unknown);

    public static SKColor Parse(string? html) => SKColor.TryParse(html, out var color) ? color : Unknown;

    public static bool IsDark(SKColor color) => LightOf(color) < 128;

    /// <summary>The one of two colours that stands out more from all of a ground.</summary>
    public static SKColor MoreLegible(SKColor one, SKColor other, SKColor[] ground) =>
        Contrast(one, ground) >= Contrast(other, ground) ? one : other;

    private static float Contrast(SKColor color, SKColor[] ground) =>
        ground.Min(below => Math.Abs(LightOf(below) - LightOf(color)));

    private static float LightOf(SKColor color) => color.Red * 0.3f + color.Green * 0.59f + color.Blue * 0.11f;
}
