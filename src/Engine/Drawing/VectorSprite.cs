using System.Numerics;
using SkiaSharp;
using Svg.Skia;

namespace Quendrix.Engine.Drawing;

/// <summary>A picture made of shapes, from an SVG file.</summary>
internal sealed class VectorSprite(SKPicture picture) : Sprite
{
    public override Vector2 NaturalSize { get; } = new(picture.CullRect.Width, picture.CullRect.Height);

    /// <exception cref="FormatException">The file shows nothing, or isn't SVG.</exception>
    public static VectorSprite Load(Stream file)
    {
        // Not disposed, as that would take the picture along.
        var picture = new SKSvg().Load(file);
        if (picture is null || picture.CullRect.IsEmpty) throw new FormatException("The file has no picture.");
        return new VectorSprite(picture);
    }

    public override void Draw(SKCanvas canvas, SKRect target)
    {
        var matrix = SKMatrix.CreateScaleTranslation(
            target.Width / NaturalSize.X, target.Height / NaturalSize.Y, target.Left, target.Top);
        canvas.DrawPicture(picture, in matrix);
    }
}
