using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>One drawing of the tree into a canvas.</summary>
/// <param name="layerPixels">For a canvas that is drawn by the processor; others have their own way.</param>
internal sealed class PaintPass(SKCanvas canvas, Vector2 pixelSize, float pixelsPerUnit, LayerPixels? layerPixels = null)
{
    /// <summary>Letters may hang out of their lines a little.</summary>
    private const float LayerMargin = 8;

    private SKCanvas? layer;

    public static readonly SKColorFilter GreyFilter = SKColorFilter.CreateColorMatrix(
    [
        0.30f, 0.59f, 0.11f, 0, 0,
        0.30f, 0.59f, 0.11f, 0, 0,
        0.30f, 0.59f, 0.11f, 0, 0,
        0, 0, 0, 1, 0,
    ]);

    /// <summary>What is drawn on now: another one within a layer.</summary>
    public SKCanvas Canvas => layer ?? canvas;

    /// <summary>Added to all places, in pixels.</summary>
    public Vector2 Nudge { get; set; }

    /// <summary>From an element's upper left corner with y down to the pixels of the canvas.</summary>
    public SKMatrix MatrixOf(Element element)
    {
        var (world, rect) = (element.LocalToWorld, element.LocalRect);
        var origin = Vector2.Transform(new Vector2(rect.X, rect.YMax), world);
        return new SKMatrix(
            world.M11 * pixelsPerUnit, -world.M21 * pixelsPerUnit, pixelSize.X / 2 + origin.X * pixelsPerUnit + Nudge.X,
            -world.M12 * pixelsPerUnit, world.M22 * pixelsPerUnit, pixelSize.Y / 2 - origin.Y * pixelsPerUnit + Nudge.Y,
            0, 0, 1);
    }

    /// <summary>Sets the nudge so that an element's corner lies on a whole pixel.</summary>
    public void MoveToPixels(Element element)
    {
        var matrix = MatrixOf(element);
        Nudge += new Vector2(MathF.Round(matrix.TransX) - matrix.TransX, MathF.Round(matrix.TransY) - matrix.TransY);
    }

    /// <summary>Draws an element and all below it as one picture.</summary>
    public void PaintLayer(Element element, float opacity)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)MathF.Round(opacity * 255)) };
        if (element.Grey) paint.ColorFilter = GreyFilter;
        Canvas.ResetMatrix();
        if (layerPixels is null || layer is not null)
        {
            Canvas.SaveLayer(Reach(element), paint);
            element.PaintItself(this);
            Canvas.Restore();
            return;
        }
        layer = layerPixels.Begin(canvas, new SKSizeI((int)pixelSize.X, (int)pixelSize.Y), Reach(element));
        element.PaintItself(this);
        layer = null;
        layerPixels.DrawOnto(canvas, paint);
    }

    /// <summary>The pixels that an element and all below it may touch. A layer costs by its size.</summary>
    public SKRect Reach(Element element)
    {
        var reach = ReachOf(element);
        reach.Inflate(LayerMargin, LayerMargin);
        return reach;
    }

    private SKRect ReachOf(Element element)
    {
        var (size, overhang) = (element.ActualSize, element.Overhang);
        var reach = MatrixOf(element).MapRect(new SKRect(-overhang, -overhang, size.X + overhang, size.Y + overhang));
        return element.ClipsChildren ? reach : SKRect.Union(reach, ReachBelow(element, reach));
    }

    private SKRect ReachBelow(Node parent, SKRect reach)
    {
        for (var i = 0; i < parent.Children.Count; i++)
        {
            var child = parent.Children[i];
            if (!child.Active) continue;
            if (child is not Element element) reach = ReachBelow(child, reach);
            else if (element.Order is null) reach = SKRect.Union(reach, ReachOf(element));
        }
        return reach;
    }
}
