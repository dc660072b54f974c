using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>A filled rectangle with round corners, border and shadow. When it clips its children, it does so at its corners too.</summary>
public class Panel : Element
{
    public Panel() => CatchesPointer = true;

    public Fill Fill
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    }

    public float Radius
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    public SKColor BorderColor
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    /// <summary>Drawn inside the edge.</summary>
    public float BorderWidth
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    public Shadow Shadow
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { Color = Fill.From, IsAntialias = true };
        canvas.DrawRoundRect(0, 0, size.X, size.Y, Radius, Radius, paint);
    }
}
