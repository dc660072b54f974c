using SkiaSharp;

namespace Quendrix.Engine.Tests.Text;

/// <summary>What a picture of the stage shows on its plain ground.</summary>
internal sealed record Ink(SKRectI Box, int Pixels)
{
    public static Ink On(Stage stage)
    {
        using var bitmap = new SKBitmap((int)stage.PixelSize.X, (int)stage.PixelSize.Y);
        using var canvas = new SKCanvas(bitmap);
        stage.Picture.Draw(canvas);
        var (box, count) = (SKRectI.Empty, 0);
        var pixels = bitmap.Pixels;
        for (var i = 0; i < pixels.Length; i++)
        {
            if (pixels[i] == stage.Picture.Ground) continue;
            var pixel = SKRectI.Create(i % bitmap.Width, i / bitmap.Width, 1, 1);
            box = count++ == 0 ? pixel : SKRectI.Union(box, pixel);
        }
        return new Ink(box, count);
    }
}
