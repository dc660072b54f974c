using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quendrix.Engine.Solids;

/// <summary>Pixels that the painter writes and a canvas shows, without a copy between.</summary>
internal sealed unsafe class PixelPage
{
    private uint[] pixels = [];
    private int width;
    private int height;

    public void Paint(SolidPainter painter, in View view, Floor floor, IReadOnlyList<Mesh> meshes, int fineness, bool isStill)
    {
        (width, height) = ((int)view.Size.X, (int)view.Size.Y);
        if (pixels.Length != width * height) pixels = GC.AllocateUninitializedArray<uint>(width * height, pinned: true);
        painter.Paint(view, floor, meshes, (uint*)Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), width, fineness, isStill);
    }

    public void Draw(SKCanvas canvas)
    {
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using var pixmap = new SKPixmap(info, Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), width * 4);
        using var image = SKImage.FromPixels(pixmap);
        canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest));
    }
}
