using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>A level in a ring that fills on the way to the next one.</summary>
public class LevelRing : Button
{
    private const float LineWidth = 8;

    private readonly Label label;

    public LevelRing(float size = 76)
    {
        Size = new Vector2(size);
        Radius = size / 2;
        Add(label = new Label
        {
            Place = Place.Fill, TextAlign = Align.Center, VerticalAlign = Align.Center, Style = Lettering.Heading with { Color = Ink.White },
        });
    }

    public string Level
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>From 0 to 1.</summary>
    public float Progress
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Redraw();
        }
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        var ring = new SKRect(LineWidth / 2, LineWidth / 2, size.X - LineWidth / 2, size.Y - LineWidth / 2);
        using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = LineWidth, StrokeCap = SKStrokeCap.Round };
        line.Color = Surface.DeepEdge;
        canvas.DrawOval(ring, line);
        line.Color = Surface.Progress.To;
        if (Progress > 0) canvas.DrawArc(ring, -90, 360 * Progress, false, line);
    }
}
