using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>Quality in stars: five, and up to four more for those who are too good for their league.</summary>
public class Stars(float size = 26) : Element
{
    private const int Usual = 5;
    private const float Step = 1.1f;

    private static readonly SKPath Star = SKPath.ParseSvgPathData(
        "M.5 0 .638 .34 1 .363 .723 .597 .809 .95 .5 .76 .191 .95 .277 .597 0 .363 .362 .34Z");

    public int Value
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            InvalidateLayout();
        }
    }

    /// <summary>From 0 to 1: the last one is still on its way, and grows into its place.</summary>
    public float LastArrival
    {
        get;
        set => Change(ref field, value);
    } = 1;

    protected override bool CanBeNarrower => Value > Usual;

    private int Count => Math.Max(Usual, Value);

    protected override float MeasureWidth() => Count * size * Step;

    protected override float MeasureHeight(float width) => size;

    /// <summary>Where there is no room for more than the usual number, stars overlap.</summary>
    protected override void Draw(SKCanvas canvas, Vector2 place)
    {
        var step = Math.Min(Step, (place.X / size - 1) / (Count - 1));
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = 0.14f };
        canvas.Scale(size);
        for (var i = 0; i < Count; i++)
        {
            if (step < 1) DrawStar(canvas, paint, SKPaintStyle.Stroke, SKColors.White);
            DrawStar(canvas, paint, SKPaintStyle.Fill, i < Value - (LastArrival < 1 ? 1 : 0) ? Ink.Star : Ink.NoStar);
            if (i == Value - 1 && LastArrival != 1) DrawArriving(canvas, paint);
            canvas.Translate(step, 0);
        }
    }

    private void DrawArriving(SKCanvas canvas, SKPaint paint)
    {
        canvas.Save();
        canvas.Scale(LastArrival, LastArrival, 0.5f, 0.5f);
        DrawStar(canvas, paint, SKPaintStyle.Fill, Ink.Star);
        canvas.Restore();
    }

    private static void DrawStar(SKCanvas canvas, SKPaint paint, SKPaintStyle style, SKColor color)
    {
        (paint.Style, paint.Color) = (style, color);
        canvas.DrawPath(Star, paint);
    }
}
