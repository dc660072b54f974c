using System.Numerics;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>The ball itself. It changes its size all the time, so no picture of it is kept.</summary>
internal static class BallPicture
{
    private static readonly SKColor Edge = 0xFF3A2A2A;
    private static readonly SKPaint Paint = new() { IsAntialias = true };

    public static void Draw(SKCanvas canvas, Vector2 middle, float radius, BallColor ball, float opacity)
    {
        Circle(Edge, 1.14f);
        Circle(ball.Side, 1);
        Circle(ball.Light, 0.78f, shift: 0.14f);

        void Circle(SKColor color, float size, float shift = 0)
        {
            Paint.Color = color.WithAlpha((byte)(255 * opacity));
            canvas.DrawCircle(middle.X - shift * radius, middle.Y + shift * radius, size * radius, Paint);
        }
    }
}
