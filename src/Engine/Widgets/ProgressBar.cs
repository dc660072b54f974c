using System.Numerics;
using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

/// <summary>Shows a share: the panel is the whole, and a bar of the same shape fills a part of it.</summary>
public class ProgressBar : Panel
{
    private PanelLook bar = new() { Fill = new SKColor(0xFF00A832) };

    public ProgressBar() => CatchesPointer = false;

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get;
        set => Change(ref field, Math.Clamp(value, 0, 1));
    }

    public Fill BarFill
    {
        get => bar.Fill;
        set => Change(ref bar, bar with { Fill = value });
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        var width = size.X * Value;
        if (width <= 0) return;
        if (bar.Radius != Radius) bar = bar with { Radius = Radius };
        // A bar shorter than its corners doesn't fit into those of the panel.
        var cut = width < 2 * Radius.Largest;
        if (cut)
        {
            canvas.Save();
            Look.Clip(canvas, new SKRect(0, 0, size.X, size.Y));
        }
        Draw(canvas, bar, new SKRect(0, 0, width, size.Y));
        if (cut) canvas.Restore();
    }
}
