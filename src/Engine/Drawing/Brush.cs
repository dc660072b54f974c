using System.Collections.Concurrent;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>
/// Paints that are used again for each drawing, as a frame has thousands. Each thread has its own. Set one up and draw with it at
/// once.
/// </summary>
internal static class Brush
{
    private static readonly ThreadLocal<SKPaint> SolidPaint = new(static () => new SKPaint { IsAntialias = true });
    private static readonly ThreadLocal<SKPaint> LinePaint = new(static () => new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke });
    private static readonly ThreadLocal<SKPaint> PicturePaint = new(static () => new SKPaint());
    private static readonly ThreadLocal<SKPaint> BlurPaint = new(static () => new SKPaint { IsAntialias = true });
    private static readonly ConcurrentDictionary<float, SKMaskFilter?> Blurs = [];

    public static SKPaint Solid(SKColor color)
    {
        var paint = SolidPaint.Value!;
        paint.Color = color;
        return paint;
    }

    public static SKPaint Line(SKColor color, float width, SKStrokeCap cap = SKStrokeCap.Butt)
    {
        var paint = LinePaint.Value!;
        (paint.Color, paint.StrokeWidth, paint.StrokeCap) = (color, width, cap);
        return paint;
    }

    public static SKPaint Picture(float opacity)
    {
        var paint = PicturePaint.Value!;
        paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(opacity * 255));
        return paint;
    }

    public static SKPaint Soft(SKColor color, float sigma)
    {
        var paint = BlurPaint.Value!;
        paint.Color = color;
        paint.MaskFilter = Blurs.GetOrAdd(sigma, static sigma => SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma));
        return paint;
    }
}
