using SkiaSharp;

namespace Quendrix.Engine.Solids;

/// <summary>Pixels that the painter writes and a canvas shows, without a copy between.</summary>
internal sealed unsafe class PixelPage : IDisposable
{
    private SKBitmap? pixels;

    public void Paint(SolidPainter painter, in View view, Floor floor, IReadOnlyList<Mesh> meshes, int fineness, bool isStill)
    {
        var info = new SKImageInfo((int)view.Size.X, (int)view.Size.Y, SKColorType.Bgra8888, SKAlphaType.Opaque);
        if (pixels?.Info != info)
        {
            Dispose();
            pixels = new SKBitmap(info);
        }
        painter.Paint(view, floor, meshes, (uint*)pixels!.GetPixels(), info.Width, fineness, isStill);
    }

    public void Draw(SKCanvas canvas)
    {
        using var pixmap = pixels!.PeekPixels();
        using var image = SKImage.FromPixels(pixmap);
        canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest));
    }

    /// <summary>Gives the memory back. The page can be painted again.</summary>
    public void Dispose()
    {
        pixels?.Dispose();
        pixels = null;
    }
}
