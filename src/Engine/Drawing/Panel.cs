using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>A filled rectangle with round corners, border and shadow. When it clips its children, it does so at its corners too.</summary>
public class Panel : Element
{
    public Panel() => CatchesPointer = true;

    /// <summary>All of the following at once.</summary>
    public PanelLook Look
    {
        get;
        set => Change(ref field, value);
    } = PanelLook.None;

    public Fill Fill
    {
        get => Look.Fill;
        set => Look = Look with { Fill = value };
    }

    public Corners Radius
    {
        get => Look.Radius;
        set => Look = Look with { Radius = value };
    }

    public SKColor BorderColor
    {
        get => Look.BorderColor;
        set => Look = Look with { BorderColor = value };
    }

    /// <summary>Drawn inside the edge.</summary>
    public float BorderWidth
    {
        get => Look.BorderWidth;
        set => Look = Look with { BorderWidth = value };
    }

    public Shadow Shadow
    {
        get => Look.Shadow;
        set => Look = Look with { Shadow = value };
    }

    protected internal override float Overhang => Look.Overhang;

    protected override void Draw(SKCanvas canvas, Vector2 size) => Draw(canvas, Look, new SKRect(0, 0, size.X, size.Y));

    protected override void Clip(SKCanvas canvas, Vector2 size)
    {
        Look.Clip(canvas, EdgesOf(canvas, Look, new SKRect(0, 0, size.X, size.Y)));
    }

    /// <summary>Draws a panel's looks in a part of this element, from a kept picture where that is cheaper.</summary>
    protected void Draw(SKCanvas canvas, PanelLook look, SKRect rect)
    {
        var edges = EdgesOf(canvas, look, rect);
        if (!look.IsWorthKeeping(rect))
        {
            look.DrawShape(canvas, edges);
            return;
        }
        rect = edges;
        rect.Inflate(look.Overhang, look.Overhang);
        Stage!.Picture.Kept.Draw(canvas, look, rect, SKColors.White);
    }

    /// <summary>
    /// What is kept as a picture while it grows would need another one for each step, so it has whole pixels only at rest.
    /// </summary>
    private SKRect EdgesOf(SKCanvas canvas, PanelLook look, SKRect rect) =>
        look.IsWorthKeeping(rect) && Math.Abs(canvas.TotalMatrix.ScaleX - Stage!.PixelsPerUnit) > 0.001f ? rect : WholePixels.Nearest(canvas, rect);
}
