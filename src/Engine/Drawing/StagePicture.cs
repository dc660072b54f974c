using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>Draws the stage, and knows whether there is anything new to draw.</summary>
public sealed class StagePicture(Stage stage)
{
    private static readonly SKRectI Everything = new(0, 0, int.MaxValue, int.MaxValue);

    /// <summary>Holds all that changed since the last drawing, in pixels from the upper left corner.</summary>
    public SKRectI StaleArea { get; private set; } = Everything;

    /// <summary>Something changed since the last drawing.</summary>
    public bool IsStale => !StaleArea.IsEmpty;

    public KeptPictures Kept { get; } = new(stage);

    /// <summary>What shows where nothing is drawn.</summary>
    public SKColor Ground { get; set; } = SKColors.Black;

    public void Invalidate() => StaleArea = Everything;

    /// <summary>Nothing but this element looks different.</summary>
    public void Invalidate(Element element)
    {
        var area = SKRectI.Ceiling(new PaintPass(null!, stage.PixelSize, stage.PixelsPerUnit).Reach(element), outwards: true);
        StaleArea = IsStale ? SKRectI.Union(StaleArea, area) : area;
    }

    /// <summary>Draws everything. The canvas must be as large as <see cref="Stage.PixelSize"/>.</summary>
    /// <param name="isOverLast">The canvas still has the last drawing. What didn't change stays as it is.</param>
    public void Draw(SKCanvas canvas, bool isOverLast = false) => Draw(canvas, isOverLast, layerPixels: null);

    internal void Draw(SKCanvas canvas, bool isOverLast, LayerPixels? layerPixels)
    {
        using var clip = new SKAutoCanvasRestore(canvas);
        if (isOverLast) canvas.ClipRect(StaleArea);
        StaleArea = SKRectI.Empty;
        canvas.Clear(Ground);
        var pass = new PaintPass(canvas, stage.PixelSize, stage.PixelsPerUnit, layerPixels);
        foreach (var layer in Layers.Of(stage.Roots)) layer.Paint(pass);
        if (stage.Keyboard is { ShowsFocus: true, Focused: { IsShown: true } focused }) FocusRing.Draw(pass, focused);
    }
}
