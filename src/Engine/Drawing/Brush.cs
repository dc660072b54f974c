using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>Paints that are used again for each drawing, as a frame has thousands. Set one up and draw with it at once.</summary>
internal static class Brush
{
    private static readonly SKPaint SolidPaint = new() { IsAntialias = true };
    private static readonly SKPaint LinePaint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };
    private static readonly SKPaint PicturePaint = new();
    private static readonly SKPaint BlurPaint = new() { IsAntialias = true };
    private static readonly Dictionary<float, SKMaskFilter?> Blurs = [];

    public static SKPaint Solid(SKColor color)
    {
        SolidPaint.Color = color;
        return SolidPaint;
    }

    public static SKPaint Line(SKColor color, float width, SKStrokeCap cap = SKStrokeCap.Butt)
    {
        LinePaint.Color = color;
        LinePaint.StrokeWidth = width;
        LinePaint.StrokeCap = cap;
        return LinePaint;
    }

    public static SKPaint Picture(float opacity)
    {
        PicturePaint.Color = SKColors.White.WithAlpha((byte)MathF.Round(opacity * 255));
        return PicturePaint;
    }

    public static SKPaint Soft(SKColor color, float sigma)
    {
        if (!Blurs.TryGetValue(sigma, out var blur)) Blurs[sigma] = blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma);
        BlurPaint.Color = color;
        BlurPaint.MaskFilter = blur;
        return BlurPaint;
    }
}
