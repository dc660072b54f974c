using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Tests.Club;

/// <summary>Sprites as a player sees them on a page, to be compared.</summary>
internal static class Looks
{
    public static SKColor[] Of(Sprite sprite, int size = 40)
    {
        using var picture = new SKBitmap(size, size);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.White);
        sprite.Draw(canvas, new SKRect(0, 0, size, size));
        return picture.Pixels;
    }

    /// <summary>How far apart two looks are: 0 when they are the same, 100 for black against white.</summary>
    public static double Difference(SKColor[] one, SKColor[] other) => one.Zip(other, Difference).Average() / 7.65;

    /// <summary>The two that are hardest to tell apart, and how far they are.</summary>
    public static (double Difference, string Pair) MostAlike(IEnumerable<(string Name, Sprite Sprite)> sprites)
    {
        var looks = sprites.Select(static entry => (entry.Name, Look: Of(entry.Sprite))).ToArray();
        var pairs = looks.SelectMany((one, i) => looks[(i + 1)..].Select(other => (one, other)));
        return pairs.Min(static pair => (Difference(pair.one.Look, pair.other.Look), $"{pair.one.Name} and {pair.other.Name}"));
    }

    private static int Difference(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
}
