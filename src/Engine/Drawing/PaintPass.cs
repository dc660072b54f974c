using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>One drawing of the tree into a canvas.</summary>
internal sealed class PaintPass(SKCanvas canvas, Vector2 pixelSize, float pixelsPerUnit)
{
    private static readonly SKColorFilter GreyFilter = SKColorFilter.CreateColorMatrix(
    [
        0.30f, 0.59f, 0.11f, 0, 0,
        0.30f, 0.59f, 0.11f, 0, 0,
        0.30f, 0.59f, 0.11f, 0, 0,
        0, 0, 0, 1, 0,
    ]);

    public SKCanvas Canvas { get; } = canvas;

    /// <summary>From an element's upper left corner with y down to the pixels of the canvas.</summary>
    public SKMatrix MatrixOf(Element element)
    {
        var (world, rect) = (element.LocalToWorld, element.LocalRect);
        var origin = Vector2.Transform(new Vector2(rect.X, rect.YMax), world);
        return new SKMatrix(
            world.M11 * pixelsPerUnit, -world.M21 * pixelsPerUnit, pixelSize.X / 2 + origin.X * pixelsPerUnit,
            -world.M12 * pixelsPerUnit, world.M22 * pixelsPerUnit, pixelSize.Y / 2 - origin.Y * pixelsPerUnit,
            0, 0, 1);
    }

    public bool Sees(Element element)
    {
        Canvas.SetMatrix(MatrixOf(element));
        var size = element.ActualSize;
        return !Canvas.QuickReject(new SKRect(0, 0, size.X, size.Y));
    }

    public void BeginLayer(float opacity, bool grey)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)Math.Round(opacity * 255)) };
        if (grey) paint.ColorFilter = GreyFilter;
        Canvas.SaveLayer(paint);
    }
}
