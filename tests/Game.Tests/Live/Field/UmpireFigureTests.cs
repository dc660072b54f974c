using Quendrix.Game.Live.Field.Signals;
using SkiaSharp;
using static Quendrix.Game.Live.Field.Signals.LiveMatch2DUmpire;

namespace Quendrix.Game.Tests.Live.Field;

public sealed class UmpireFigureTests
{
    /// <summary>The picture ends there, and whatever reaches further is cut off.</summary>
    [Fact]
    public void The_umpire_keeps_his_hands_inside_his_picture()
    {
        var picture = SKRect.Create(40, 40, 200, 240);
        foreach (var signal in Enum.GetValues<SIGNAL>())
        {
            using var bitmap = new SKBitmap(280, 320);
            using (var canvas = new SKCanvas(bitmap)) new UmpireFigure(signal).Draw(canvas, picture);
            var outside = from x in Enumerable.Range(0, bitmap.Width)
                          from y in Enumerable.Range(0, bitmap.Height)
                          where !picture.Contains(x, y) && bitmap.GetPixel(x, y).Alpha > 0
                          select (x, y);
            Assert.False(outside.Any(), $"{signal} reaches to {outside.FirstOrDefault()}.");
        }
    }
}
