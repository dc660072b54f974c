using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;
using SkiaSharp;

namespace Quendrix.Game.Training.Choosing;

/// <summary>How hard a drill is, in one to five dots.</summary>
public sealed class IntensityMark : Element
{
    private const int Most = 5;
    private const float Step = 24;

    public IntensityMark() => Size = new Vector2(Most * Step, 18);

    public Intensity Value
    {
        get;
        set => Change(ref field, value);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < Most; i++)
        {
            paint.Color = i <= (int)Value ? ColorPalette.condition[(int)Value] : Surface.Track;
            canvas.DrawCircle(size.Y / 2 + i * Step, size.Y / 2, size.Y / 2, paint);
        }
    }
}
