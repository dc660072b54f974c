using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>
/// Lies over everything and takes the pointer, but for some holes. It is dark, or can't be seen where the player is to watch.
/// </summary>
internal sealed class HighlightScreen : Element, IPressHandler
{
    private const float Corner = 22;
    private const float LineWidth = 6;
    private const float DotRadius = 7;
    private const float BetweenDots = 26;
    private const float FadeSeconds = 0.25f;

    private static readonly SKColor Night = 0xB8020C09;

    private Image[] pictures = [];
    private float darkness;
    private float blackness;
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
        private set => Replace(ref field, value);
    } = [];

    public HoleShape Shape
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Dots lead along it from one hole to the other, in world space.</summary>
    public IReadOnlyList<Vector2> Way
    {
        get;
        set => Replace(ref field, value);
    } = [];

    /// <summary>What is lit is only to be seen.</summary>
    public bool IsClosed { get; set; }

    /// <summary>How dark it gets, up to 1.</summary>
    public float Depth { get; init; } = 1;

    public bool IsDark
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Fade(darkness, value, strength => darkness = strength, nameof(IsDark));
        }
    }

    /// <summary>Nothing of the page can be seen.</summary>
    public bool IsBlack
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Fade(blackness, value, strength => blackness = strength, nameof(IsBlack));
        }
    }

    /// <summary>Told when somebody presses what isn't lit.</summary>
    public Action? Missed { get; init; }

    public void Light(Element[] lit)
    {
        Holes = [.. lit.Select(static element => element.WorldRect)];
        pictures = Shape == HoleShape.Picture ?
        [
            .. lit.SelectMany(static element => element is Image image ? [image] : element.All<Image>(includeHidden: false)),
        ] : [];
    }

    /// <summary>Whoever presses something else sees again what is meant.</summary>
    public void Pressed(PointerEvent pointer)
    {
        Missed?.Invoke();
        Animate(0.5f, progress =>
        {
            alarm = MathF.Sin(progress * MathF.PI);
            Redraw();
        }, EaseType.linear, property: nameof(alarm));
    }

    public void Released(PointerEvent pointer)
    {
    }

    protected override bool Covers(Vector2 local) => IsClosed || !Holes.Any(hole => hole.Contains(local));

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (darkness > 0) DrawNight(canvas, size);
        if (blackness <= 0) return;
        using var black = new SKPaint { Color = SKColors.Black.WithAlpha((byte)(255 * blackness)) };
        canvas.DrawRect(0, 0, size.X, size.Y, black);
    }

    private void DrawNight(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Night.WithAlpha((byte)(Night.Alpha * Depth * darkness)) };
        if (Shape == HoleShape.Picture)
        {
            DrawAroundPictures(canvas, size, paint);
            return;
        }
        using var shape = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        shape.AddRect(new SKRect(0, 0, size.X, size.Y));
        foreach (var hole in Holes) shape.AddRoundRect(Edge(hole, size, 6), CornerOf(hole, 6), CornerOf(hole, 6));
        using var night = shape.Detach();
        canvas.DrawPath(night, paint);
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Ink.Gold.WithAlpha((byte)(255 * darkness));
        paint.StrokeWidth = LineWidth + 8 * alarm;
        foreach (var hole in Holes)
            canvas.DrawRoundRect(Edge(hole, size, 8 + 10 * alarm), CornerOf(hole, 8 + 10 * alarm), CornerOf(hole, 8 + 10 * alarm), paint);
        if (Way is not [var from, var to]) return;
        paint.Style = SKPaintStyle.Fill;
        for (var way = 0f; way < Vector2.Distance(from, to); way += BetweenDots)
        {
            var dot = Vector2.Lerp(from, to, way / Vector2.Distance(from, to));
            if (!Holes.Any(hole => hole.Contains(dot))) canvas.DrawCircle(dot.X + size.X / 2, size.Y / 2 - dot.Y, DotRadius, paint);
        }
    }

    private void Fade(float from, bool isOn, Action<float> show, string property) => Animate(FadeSeconds, progress =>
    {
        show(float.Lerp(from, isOn ? 1 : 0, progress));
        Redraw();
    }, property: property);

    private void Replace<T>(ref IReadOnlyList<T> shown, IReadOnlyList<T> value)
    {
        if (shown.SequenceEqual(value)) return;
        shown = value;
        Redraw();
    }

    /// <summary>The dark is a layer of its own, out of which the pictures are cut.</summary>
    private void DrawAroundPictures(SKCanvas canvas, Vector2 size, SKPaint night)
    {
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut };
        canvas.SaveLayer();
        canvas.DrawRect(new SKRect(0, 0, size.X, size.Y), night);
        canvas.SaveLayer(cut);
        foreach (var picture in pictures)
            if (picture is { IsShown: true, Sprite: { } sprite })
                Stage!.Picture.Kept.Draw(canvas, sprite, OnCanvas(picture.WorldRect, size, 0), SKColors.White);
        canvas.Restore();
        canvas.Restore();
    }

    /// <summary>A ring goes round the corners of what it holds.</summary>
    private SKRect Edge(Rect hole, Vector2 size, float margin)
    {
        if (Shape != HoleShape.Circle) return OnCanvas(hole, size, margin);
        var radius = CornerOf(hole, margin);
        return OnCanvas(new Rect(hole.Center.X, hole.Center.Y, 0, 0), size, radius);
    }

    private float CornerOf(Rect hole, float margin) => Shape == HoleShape.Circle ? hole.Size.Length() / 2 + margin : Corner;

    private static SKRect OnCanvas(Rect hole, Vector2 size, float margin)
    {
        var (left, top) = (hole.X + size.X / 2, size.Y / 2 - hole.YMax);
        return new SKRect(left - margin, top - margin, left + hole.Width + margin, top + hole.Height + margin);
    }
}
