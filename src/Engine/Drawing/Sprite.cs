using System.Numerics;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>A picture that can be drawn at any size: from an SVG file, from pixels or by code.</summary>
public abstract class Sprite : IPaintable
{
    /// <summary>Its size when nobody asks for another, in UI units.</summary>
    public abstract Vector2 NaturalSize { get; }

    public abstract void Draw(SKCanvas canvas, SKRect target);
}
