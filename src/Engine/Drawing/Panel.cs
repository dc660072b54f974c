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
        var rect = new SKRect(0, 0, size.X, size.Y);
        Look.Clip(canvas, Look.IsWorthKeeping(rect) ? rect : WholePixels.Nearest(canvas, rect));
    }

    /// <summary>Draws a panel's looks in a part of this element, from a kept picture where that is cheaper.</summary>
    protected void Draw(SKCanvas canvas, PanelLook look, SKRect rect)
    {
        if (!look.IsWorthKeeping(rect))
        {
            look.DrawShape(canvas, WholePixels.Nearest(canvas, rect));
            return;
        }
        rect.Inflate(look.Overhang, look.Overhang);
        Stage!.Picture.Kept.Draw(canvas, look, rect, SKColors.White);
    }
}
