using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Engine.Tests.Text;

/// <summary>What a picture of the stage shows on its plain ground.</summary>
internal sealed record Ink(SKRectI Box, int Pixels)
{
    public static Ink On(HeadlessWindow window)
    {
        using var picture = window.Snapshot();
        var (box, count) = (SKRectI.Empty, 0);
        var pixels = picture.Pixels;
        for (var i = 0; i < pixels.Length; i++)
        {
            if (pixels[i] == window.Stage.Picture.Ground) continue;
            var pixel = SKRectI.Create(i % picture.Width, i / picture.Width, 1, 1);
            box = count++ == 0 ? pixel : SKRectI.Union(box, pixel);
        }
        return new Ink(box, count);
    }
}
