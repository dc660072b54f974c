using System.Numerics;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>A picture made of pixels, as from a PNG file.</summary>
public sealed class PixelSprite(SKImage pixels) : Sprite
{
    /// <summary>Pictures come from other players too; one that would fill the memory is refused.</summary>
    private const int LargestSide = 4096;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public override Vector2 NaturalSize => new(pixels.Width, pixels.Height);

    /// <summary>Null when the bytes aren't a picture that can be read.</summary>
    public static PixelSprite? FromBytes(byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is null || Math.Max(codec.Info.Width, codec.Info.Height) > LargestSide) return null;
        using var bitmap = SKBitmap.Decode(codec);
        return bitmap is null ? null : new PixelSprite(SKImage.FromBitmap(bitmap));
    }

    public override void Draw(SKCanvas canvas, SKRect target) => canvas.DrawImage(pixels, target, Smooth);
}
