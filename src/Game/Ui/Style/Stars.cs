using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>Quality in five stars.</summary>
public sealed class Stars : Element
{
    private const int Count = 5;

    private static readonly SKPath Star = SKPath.ParseSvgPathData(
        "M.5 0 .638 .34 1 .363 .723 .597 .809 .95 .5 .76 .191 .95 .277 .597 0 .363 .362 .34Z");

    private readonly float size;

    public Stars(float size = 26)
    {
        this.size = size;
        Width = Count * size * 1.1f;
        Height = size;
    }

    public int Value
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    protected override void Draw(SKCanvas canvas, Vector2 place)
    {
        using var paint = new SKPaint { IsAntialias = true };
        canvas.Scale(size);
        for (var i = 0; i < Count; i++)
        {
            paint.Color = i < Value ? Ink.Star : Ink.NoStar;
            canvas.DrawPath(Star, paint);
            canvas.Translate(1.1f, 0);
        }
    }
}
