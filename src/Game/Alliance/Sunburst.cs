using System.Numerics;
using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Alliance;

/// <summary>Festive ground that stands still: light falls from a point in all directions.</summary>
internal class Sunburst : Panel
{
    private const int Rays = 14;
    private static readonly SKColor Light = 0x12FFFFFF;

    public Sunburst()
    {
        Fill = Ui.Style.Surface.Banner;
        ClipsChildren = true;
    }

    /// <summary>Where the light is, from the upper left corner 0 to the lower right one 1.</summary>
    public Vector2 Source { get; init; } = new(0.5f);

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        var (middle, length) = (Source * size, size.Length());
        using var edges = new SKPathBuilder();
        for (var i = 0; i < Rays; i++)
        {
            edges.MoveTo(middle.X, middle.Y);
            foreach (var side in new[] { i, i + 0.45f })
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / Rays);
                edges.LineTo(middle.X + cos * length, middle.Y + sin * length);
            }
            edges.Close();
        }
        using var shape = edges.Detach();
        using var paint = new SKPaint { IsAntialias = true, Color = Light };
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, size.X, size.Y));
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }
}
