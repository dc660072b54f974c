using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>Lies over everything and takes the pointer, but for some holes. It is dark, or can't be seen where the player is to watch.</summary>
internal sealed class HighlightScreen : Element, IPressHandler
{
    private const float Corner = 22;
    private const float LineWidth = 6;
    private const float DotRadius = 7;
    private const float BetweenDots = 26;

    private static readonly SKColor Night = 0xB8020C09;

    private float darkness;
    private float alarm;

    public HighlightScreen()
    {
        Place = Place.Fill;
        CatchesPointer = true;
    }

    /// <summary>In world space.</summary>
    public IReadOnlyList<Rect> Holes
    {
        get;
        set => Replace(ref field, value);
    } = [];

    /// <summary>Dots lead along it from one hole to the other, in world space.</summary>
    public IReadOnlyList<Vector2> Way
    {
        get;
        set => Replace(ref field, value);
    } = [];

    /// <summary>How dark it gets, up to 1.</summary>
    public float Depth { get; init; } = 1;

    public bool IsDark
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            var from = darkness;
            Animate(0.25f, progress =>
            {
                darkness = float.Lerp(from, value ? 1 : 0, progress);
                Redraw();
            }, property: nameof(IsDark));
        }
    }

    /// <summary>Whoever presses something else sees again what is meant.</summary>
    public void Pressed(PointerEvent pointer) => Animate(0.5f, progress =>
    {
        alarm = MathF.Sin(progress * MathF.PI);
        Redraw();
    }, EaseType.linear, property: nameof(alarm));

    public void Released(PointerEvent pointer)
    {
    }

    protected override bool Covers(Vector2 local) => !Holes.Any(hole => hole.Contains(local));

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (darkness <= 0) return;
        using var shape = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        shape.AddRect(new SKRect(0, 0, size.X, size.Y));
        foreach (var hole in Holes) shape.AddRoundRect(OnCanvas(hole, size, 6), Corner, Corner);
        using var night = shape.Detach();
        using var paint = new SKPaint { IsAntialias = true, Color = Night.WithAlpha((byte)(Night.Alpha * Depth * darkness)) };
        canvas.DrawPath(night, paint);
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink.Gold.WithAlpha((byte)(255 * darkness));
        paint.StrokeWidth = LineWidth + 8 * alarm;
        foreach (var hole in Holes) canvas.DrawRoundRect(OnCanvas(hole, size, 8 + 10 * alarm), Corner, Corner, paint);
        if (Way is not [var from, var to]) return;
        paint.Style = SKPaintStyle.Fill;
        for (var way = 0f; way < Vector2.Distance(from, to); way += BetweenDots)
        {
            var dot = Vector2.Lerp(from, to, way / Vector2.Distance(from, to));
            if (!Holes.Any(hole => hole.Contains(dot))) canvas.DrawCircle(dot.X + size.X / 2, size.Y / 2 - dot.Y, DotRadius, paint);
        }
    }

    private void Replace<T>(ref IReadOnlyList<T> shown, IReadOnlyList<T> value)
    {
        if (shown.SequenceEqual(value)) return;
        shown = value;
        Redraw();
    }

    private static SKRect OnCanvas(Rect hole, Vector2 size, float margin)
    {
        var (left, top) = (hole.X + size.X / 2, size.Y / 2 - hole.YMax);
        return new SKRect(left - margin, top - margin, left + hole.Width + margin, top + hole.Height + margin);
    }
}
