using System.Numerics;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>A picture made of pixels.</summary>
public sealed class PixelSprite(SKImage pixels) : Sprite
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public override Vector2 NaturalSize => new(pixels.Width, pixels.Height);

    public override void Draw(SKCanvas canvas, SKRect target) => canvas.DrawImage(pixels, target, Smooth);
}
