using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>Shows a player who moves by keys where he is. It lies above everything, but ends where the element does.</summary>
internal static class FocusRing
{
    private const float Gap = 3;
    private const float Width = 4;

    public static void Draw(PaintPass pass, Element element)
    {
        var canvas = pass.Canvas;
        canvas.Save();
        for (var above = element.ParentElement; above is not null; above = above.ParentElement)
            if (above.ClipsChildren) ClipTo(pass, above);
        canvas.SetMatrix(pass.MatrixOf(element));
        var rect = RectOf(element, Gap + Width / 2);
        var shape = (element is Panel panel ? panel.Radius : 8).Grown(Gap + Width / 2).Shape(rect);
        // Two colours, so that one of them stands out from any ground.
        canvas.DrawRoundRect(shape, Brush.Line(SKColors.White, Width + 3));
        canvas.DrawRoundRect(shape, Brush.Line(0xFF3689F3, Width));
        canvas.Restore();
    }

    private static void ClipTo(PaintPass pass, Element above)
    {
        pass.Canvas.SetMatrix(pass.MatrixOf(above));
        pass.Canvas.ClipRect(RectOf(above, Gap + Width + 2));
    }

    private static SKRect RectOf(Element element, float margin)
    {
        var size = element.ActualSize;
        return new SKRect(-margin, -margin, size.X + margin, size.Y + margin);
    }
}
