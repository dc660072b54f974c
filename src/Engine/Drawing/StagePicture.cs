using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>Draws the stage, and knows whether there is anything new to draw.</summary>
public sealed class StagePicture(Stage stage)
{
    /// <summary>Something changed since the last drawing.</summary>
    public bool IsStale { get; private set; } = true;

    public KeptPictures Kept { get; } = new(stage);

    /// <summary>What shows where nothing is drawn.</summary>
    public SKColor Ground { get; set; } = SKColors.Black;

    public void Invalidate() => IsStale = true;

    /// <summary>Draws everything. The canvas must be as large as <see cref="Stage.PixelSize"/>.</summary>
    public void Draw(SKCanvas canvas)
    {
        IsStale = false;
        canvas.Clear(Ground);
        var pass = new PaintPass(canvas, stage.PixelSize, stage.PixelsPerUnit);
        foreach (var layer in Layers.Of(stage.Roots)) layer.Paint(pass);
        if (stage.Keyboard is { ShowsFocus: true, Focused: { IsShown: true } focused }) FocusRing.Draw(pass, focused);
        canvas.ResetMatrix();
    }
}
