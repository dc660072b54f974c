using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>An edge within a pixel looks soft, and where two of them meet, what lies below shines through.</summary>
internal static class WholePixels
{
    /// <summary>In pixels. Lines up to this are equally thick wherever they lie.</summary>
    private const float Thin = 8;

    /// <summary>The rectangle with its edges between the nearest pixels. What is turned or mirrored stays as it is.</summary>
    public static SKRect Nearest(SKCanvas canvas, SKRect rect)
    {
        var matrix = canvas.TotalMatrix;
        if (matrix is not { SkewX: 0, SkewY: 0, ScaleX: > 0, ScaleY: > 0 }) return rect;
        var (left, right) = Round(rect.Left, rect.Right, matrix.ScaleX, matrix.TransX);
        var (top, bottom) = Round(rect.Top, rect.Bottom, matrix.ScaleY, matrix.TransY);
        return new SKRect(left, top, right, bottom);
    }

    private static (float Start, float End) Round(float start, float end, float scale, float offset)
    {
        var first = MathF.Round(start * scale + offset);
        var length = (end - start) * scale;
        var last = length < Thin ? first + Math.Max(1, MathF.Round(length)) : MathF.Round(end * scale + offset);
        return ((first - offset) / scale, (last - offset) / scale);
    }
}
