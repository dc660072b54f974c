using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

/// <summary>Lets those edges of a scroll view fade into its ground beyond which there is more.</summary>
internal sealed class ScrollFades : Element
{
    private const float Depth = 56;

    private readonly ScrollView view;

    public ScrollFades(ScrollView view)
    {
        this.view = view;
        Place = Place.Fill;
        IgnoresPointer = true;
        Painted = false;
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var (before, after) = (view.Offset, view.Range - view.Offset);
        TakeAway(canvas, SKRect.Create(0, 0, size.X, Depth), 90, before.Y);
        TakeAway(canvas, SKRect.Create(0, size.Y - Depth, size.X, Depth), 270, after.Y);
        TakeAway(canvas, SKRect.Create(0, 0, Depth, size.Y), 0, before.X);
        TakeAway(canvas, SKRect.Create(size.X - Depth, 0, Depth, size.Y), 180, after.X);
    }

    /// <param name="hidden">How much there is beyond the edge. It fades with the first of it.</param>
    private static void TakeAway(SKCanvas canvas, SKRect edge, float angle, float hidden)
    {
        if (hidden < 1) return;
        var outermost = SKColors.Black.WithAlpha((byte)(255 * Math.Min(1, hidden / Depth)));
        using var gradient = new Fill(outermost, SKColors.Transparent, angle).Gradient(edge);
        using var paint = new SKPaint { Shader = gradient, BlendMode = SKBlendMode.DstOut };
        canvas.DrawRect(edge, paint);
    }
}
