/*
 * Draws a gradient along each edge of the view, as strong as the distance hidden beyond it
 * demands. Offset is what lies hidden to the left and above, and the rest of Range what lies to
 * the right and below.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

/// <summary>Darkens those edges of a scroll view beyond which there is more.</summary>
internal sealed class ScrollShadows : Element
{
    private const float Depth = 28;
    private const byte Darkest = 45;

    private readonly ScrollView view;

    public ScrollShadows(ScrollView view)
    {
        this.view = view;
        Place = Place.Fill;
        IgnoresPointer = true;
        Painted = false;
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var (before, after) = (view.Offset, view.Range - view.Offset);
        // Each angle runs from its edge into the view, so the dark end lies outermost.
        DrawEdge(canvas, SKRect.Create(0, 0, size.X, Depth), 90, before.Y);
        DrawEdge(canvas, SKRect.Create(0, size.Y - Depth, size.X, Depth), 270, after.Y);
        DrawEdge(canvas, SKRect.Create(0, 0, Depth, size.Y), 0, before.X);
        DrawEdge(canvas, SKRect.Create(size.X - Depth, 0, Depth, size.Y), 180, after.X);
    }

    /// <param name="hidden">How much there is beyond the edge. The shadow grows with the first of it.</param>
    private static void DrawEdge(SKCanvas canvas, SKRect edge, float angle, float hidden)
    {
        // Also leaves out an edge whose distance is negative, as when contents are pulled past
        // their end.
        if (hidden < 1) return;
        // With 14 units hidden the alpha is 45 * 0.5, cut to 22; from 28 on it stays 45.
        var dark = SKColors.Black.WithAlpha((byte)(Darkest * Math.Min(1, hidden / Depth)));
        using var gradient = new Fill(dark, SKColors.Transparent, angle).Gradient(edge);
        using var paint = new SKPaint { Shader = gradient };
        canvas.DrawRect(edge, paint);
    }
}
