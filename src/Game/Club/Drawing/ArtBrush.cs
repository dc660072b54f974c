using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>Fills and lines outlines. It is slow and careful, for pictures that are made once.</summary>
internal sealed class ArtBrush(SKCanvas canvas) : IDisposable
{
    private static readonly SKRect Box = new(0, 0, BoxSprite.Side, BoxSprite.Side);

    private readonly SKPaint paint = new() { IsAntialias = true, IsDither = true, StrokeJoin = SKStrokeJoin.Round };

    public void Dispose() => paint.Dispose();

    public void Fill(SKPath area, Fill fill) => Draw(area, fill, area.Bounds, SKPaintStyle.Fill);

    /// <summary>Fills all that isn't cut off.</summary>
    public void Fill(Fill fill)
    {
        using var shader = fill.Gradient(Box);
        paint.Shader = shader;
        paint.Style = SKPaintStyle.Fill;
        canvas.DrawRect(Box, paint);
        paint.Shader = null;
    }

    /// <summary>Draws along an outline, half the width to each side.</summary>
    public void Line(SKPath outline, Fill fill, float width)
    {
        paint.StrokeWidth = width;
        Draw(outline, fill, outline.Bounds, SKPaintStyle.Stroke);
    }

    /// <summary>Fills an outline that has grown by half the width.</summary>
    public void Grown(SKPath area, Fill fill, float width)
    {
        paint.StrokeWidth = width;
        var bounds = area.Bounds;
        bounds.Inflate(width / 2, width / 2);
        Draw(area, fill, bounds, SKPaintStyle.StrokeAndFill);
    }

    /// <summary>Light or shade without a sharp edge.</summary>
    public void Glow(SKPath area, SKColor color, float blur)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        paint.MaskFilter = filter;
        Fill(area, color);
        paint.MaskFilter = null;
    }

    /// <summary>Draws only inside an outline.</summary>
    public void Inside(SKPath outline, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(outline, SKClipOperation.Intersect, antialias: true);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws smaller around the middle.</summary>
    public void Scaled(float scale, Action draw)
    {
        canvas.Save();
        canvas.Scale(scale, scale, Box.MidX, Box.MidY);
        draw();
        canvas.Restore();
    }

    /// <summary>Exchanges left and right, or doesn't: for what there is on both sides.</summary>
    public void Mirrored(bool mirrored, Action draw)
    {
        canvas.Save();
        if (mirrored) canvas.Scale(-1, 1, Box.MidX, 0);
        draw();
        canvas.Restore();
    }

    public void Text(string text, SKFont font, SKPoint middle, SKColor color, SKColor edge, float edgeWidth)
    {
        paint.Color = edge;
        paint.StrokeWidth = edgeWidth;
        paint.Style = SKPaintStyle.Stroke;
        canvas.DrawText(text, middle, SKTextAlign.Center, font, paint);
        paint.Color = color;
        paint.Style = SKPaintStyle.Fill;
        canvas.DrawText(text, middle, SKTextAlign.Center, font, paint);
        paint.Color = SKColors.Black;
    }

    private void Draw(SKPath outline, Fill fill, SKRect bounds, SKPaintStyle style)
    {
        using var shader = fill.Gradient(bounds);
        paint.Shader = shader;
        paint.Style = style;
        canvas.DrawPath(outline, paint);
        paint.Shader = null;
    }
}
