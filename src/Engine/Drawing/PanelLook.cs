using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>All that makes up the looks of a panel, to be given to many of them at once.</summary>
public sealed record PanelLook : IPaintable
{
    /// <summary>Up to this area, in square units, a border or a shadow costs more than a kept picture of the whole panel.</summary>
    private const float SmallArea = 300 * 300;

    /// <summary>Beyond this, most of a panel is out of view, as that of a long list.</summary>
    private const float HugeArea = 3000 * 2000;

    public static PanelLook None { get; } = new();

    public Fill Fill { get; init; }

    public Corners Radius { get; init; }

    public SKColor BorderColor { get; init; }

    /// <summary>Drawn inside the edge.</summary>
    public float BorderWidth { get; init; }

    /// <summary>A darker strip of this height along the lower edge, which makes a button look thick.</summary>
    public float Lip { get; init; }

    public Shadow Shadow { get; init; }

    /// <summary>How far the shadow reaches beyond the edges.</summary>
    internal float Overhang => Shadow.IsVisible ? Shadow.Reach + Math.Abs(Shadow.OffsetY) : 0;

    /// <summary>A kept picture is cheaper than drawing it anew.</summary>
    internal bool IsWorthKeeping(SKRect rect) => (rect.Width * rect.Height) switch
    {
        < SmallArea => Fill.IsGradient || Shadow.IsVisible || BorderWidth > 0 || Lip > 0,
        < HugeArea => Fill.IsGradient,
        _ => false,
    };

    /// <summary>Draws the panel with its shadow inside a rectangle.</summary>
    public void Draw(SKCanvas canvas, SKRect target)
    {
        target.Inflate(-Overhang, -Overhang);
        DrawShape(canvas, target);
    }

    /// <summary>Draws the panel into a rectangle, with its shadow around it.</summary>
    internal void DrawShape(SKCanvas canvas, SKRect rect)
    {
        if (Shadow.IsVisible) DrawShadow(canvas, rect);
        if (Fill.IsVisible) DrawFill(canvas, rect);
        if (Lip > 0) DrawLip(canvas, rect);
        if (BorderWidth > 0 && BorderColor.Alpha > 0) DrawBorder(canvas, rect);
    }

    /// <summary>Lays a colour over the panel's shape.</summary>
    internal void DrawOver(SKCanvas canvas, SKRect rect, SKColor color)
    {
        if (color.Alpha > 0) DrawRect(canvas, rect, Radius, Brush.Solid(color));
    }

    internal void Clip(SKCanvas canvas, SKRect rect)
    {
        if (Radius == default) canvas.ClipRect(rect);
        else canvas.ClipRoundRect(Radius.Shape(rect), SKClipOperation.Intersect, antialias: true);
    }

    private void DrawShadow(SKCanvas canvas, SKRect rect)
    {
        var (hidden, fallen) = (rect, rect);
        fallen.Offset(0, Shadow.OffsetY);
        hidden.Inflate(-Radius.Largest, -Radius.Largest);
        canvas.Save();
        // What lies below the panel needs no shadow, and that is most of it.
        if (Fill.IsOpaque && hidden is { Width: > 0, Height: > 0 }) canvas.ClipRect(hidden, SKClipOperation.Difference);
        DrawRect(canvas, fallen, Radius, Brush.Soft(Shadow.Color, Shadow.Sigma));
        canvas.Restore();
    }

    private void DrawFill(SKCanvas canvas, SKRect rect)
    {
        if (!Fill.IsGradient)
        {
            DrawRect(canvas, rect, Radius, Brush.Solid(Fill.From));
            return;
        }
        using var gradient = Fill.Gradient(rect);
        using var paint = new SKPaint { Shader = gradient, IsAntialias = true, IsDither = true };
        DrawRect(canvas, rect, Radius, paint);
    }

    private void DrawLip(SKCanvas canvas, SKRect rect)
    {
        using var inner = new SKRoundRect();
        Radius.Shape(inner, rect with { Bottom = rect.Bottom - Lip });
        canvas.DrawRoundRectDifference(Radius.Shape(rect), inner, Brush.Solid(0x26000000));
    }

    private void DrawBorder(SKCanvas canvas, SKRect rect)
    {
        rect.Inflate(-BorderWidth / 2, -BorderWidth / 2);
        DrawRect(canvas, rect, Radius.Grown(-BorderWidth / 2), Brush.Line(BorderColor, BorderWidth));
    }

    private static void DrawRect(SKCanvas canvas, SKRect rect, Corners radius, SKPaint paint)
    {
        if (radius == default) canvas.DrawRect(rect, paint);
        else canvas.DrawRoundRect(radius.Shape(rect), paint);
    }
}
