using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>The colours in which cricket balls are made.</summary>
public sealed record BallColor(SKColor Side, SKColor Light)
{
    private const int Clear = 180;

    private static readonly BallColor[] All = [new(0xFFE2DDD6, 0xFFFFFFFF), new(0xFFA61E1E, 0xFFD8453A), new(0xFFC72C7C, 0xFFF566AE)];

    public static BallColor White => All[0];

    /// <summary>The first that is clearly seen on both sides' shirts.</summary>
    public static BallColor For(params SKColor[] shirts) =>
        Array.Find(All, ball => Contrast(ball, shirts) >= Clear) ?? All.MaxBy(ball => Contrast(ball, shirts))!;

    private static int Contrast(BallColor ball, SKColor[] shirts) => shirts.Min(shirt => Difference(ball.Light, shirt));

    private static int Difference(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
}
