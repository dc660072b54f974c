using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>
/// The pixels of a layer, kept from frame to frame. While a page fades the processor would otherwise fetch new memory for the whole window
/// each time, which takes longer than the drawing. There is one; layers within a layer are the canvas's own.
/// </summary>
internal sealed class LayerPixels : IDisposable
{
    private SKBitmap? pixels;
    private SKCanvas? canvas;
    private SKRectI area;

    /// <returns>An empty canvas with the same pixels as the one below. It may be used within the area only.</returns>
    public SKCanvas Begin(SKCanvas below, SKSizeI size, SKRect reach)
    {
        if (pixels?.Info.Size != size)
        {
            Dispose();
            pixels = new SKBitmap(size.Width, size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
            canvas = new SKCanvas(pixels);
        }
        area = SKRectI.Intersect(below.DeviceClipBounds, SKRectI.Ceiling(reach, outwards: true));
        canvas!.RestoreToCount(1);
        canvas.ResetMatrix();
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Clear();
        return canvas;
    }

    public void DrawOnto(SKCanvas below, SKPaint paint)
    {
        using var all = pixels!.PeekPixels();
        using var part = all.ExtractSubset(area);
        if (part is null) return;
        using var image = SKImage.FromPixels(part);
        below.ResetMatrix();
        below.DrawImage(image, area.Left, area.Top, new SKSamplingOptions(SKFilterMode.Nearest), paint);
    }

    public void Dispose()
    {
        canvas?.Dispose();
        pixels?.Dispose();
        (canvas, pixels) = (null, null);
    }
}
