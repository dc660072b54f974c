using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

/// <summary>Turns while something is under way.</summary>
public class Spinner : Element, IEachFrame
{
    private const float TurnsPerSecond = 0.9f;
    private const float Length = 100;

    private float angle;

    public Spinner() => Size = new Vector2(72);

    public SKColor Color { get; set; } = new(0xFF00D13C);

    public void EachFrame(float seconds)
    {
        angle = (angle + 360 * TurnsPerSecond * seconds) % 360;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var width = Math.Min(size.X, size.Y) / 9;
        var ring = new SKRect(width, width, size.X - width, size.Y - width);
        canvas.DrawOval(ring, Brush.Line(Color.WithAlpha(50), width));
        canvas.DrawArc(ring, angle, Length, false, Brush.Line(Color, width, SKStrokeCap.Round));
    }
}
