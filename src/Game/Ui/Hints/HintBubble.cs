using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Ui.Hints;

/// <summary>Shows what <see cref="IExplained"/> elements say, beside them and above all else.</summary>
public sealed class HintBubble : Panel, IEachFrame
{
    private const float SecondsToRest = 0.5f;
    private const float Gap = 18;
    private const float Corner = 14;

    /// <summary>How far the tip looks out of the bubble.</summary>
    private const float TipHeight = 14;

    private Element? subject;
    private float rested;

    /// <summary>Where on the edge it looks out, measured from the middle of the bubble.</summary>
    private Vector2 tip;

    public HintBubble()
    {
        Order = int.MaxValue;
        Radius = Corner;
        Shadow = Surface.CardShadow;
        IgnoresPointer = true;
        Painted = false;
        Flow = new ColumnFlow { Padding = new Insets(18, 10) };
    }

    /// <summary>The page's name, its tabs and the time of the next match stay in sight.</summary>
    private float Ceiling => UIManager.inst?.BarLines is Element { IsShown: true } bar ? bar.WorldRect.Y : Stage!.CanvasSize.Y / 2;

    /// <summary>For those who have but a few words to say.</summary>
    public static Label Text(string text) => new() { Text = text, Style = Lettering.Small with { Color = Ink.White } };

    public void EachFrame(float seconds)
    {
        var pointer = Stage!.Pointer;
        var explained = pointer.IsDown ? null : pointer.Target?.Nearest<IExplained>() as Element;
        if (explained != subject) Leave(explained);
        else if (subject is not null && rested < SecondsToRest && (rested += seconds) >= SecondsToRest) Open();
    }

    /// <summary>One light rim runs around bubble and tip, as much of what they may lie on is as dark as they are.</summary>
    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        var (x, y) = (size.X / 2 + tip.X, size.Y / 2 - tip.Y);
        using var edges = new SKPathBuilder();
        edges.AddRoundRect(new SKRoundRect(new SKRect(0, 0, size.X, size.Y), Corner));
        edges.AddPoly([new(x - TipHeight, y), new(x, y - TipHeight), new(x + TipHeight, y), new(x, y + TipHeight)], close: true);
        using var shape = edges.Detach();
        using var paint = new SKPaint { Color = Ink.Mint, Style = SKPaintStyle.Stroke, StrokeWidth = 4, IsAntialias = true };
        canvas.DrawPath(shape, paint);
        (paint.Color, paint.Style) = (Fill.From, SKPaintStyle.Fill);
        canvas.DrawPath(shape, paint);
    }

    private void Leave(Element? next)
    {
        (subject, rested) = (next, 0);
        if (!Painted) return;
        DestroyChildren();
        Painted = false;
    }

    private void Open()
    {
        if (((IExplained)subject!).Explain() is not { } content) return;
        Add(content);
        Painted = true;
        Fill = ((IExplained)subject).BubbleColor;
        Place = Place.Center(float.NaN, float.NaN) with { Position = PlaceBeside(subject!.WorldRect) };
        PointAt(subject.WorldRect);
    }

    /// <summary>The tip looks out of the edge that is next to it.</summary>
    private void PointAt(Rect at)
    {
        var half = ActualSize / 2;
        // A bubble with a short word is all corners.
        var straight = Math.Max(0, half.X - Corner - TipHeight);
        var way = at.Center - Place.Position;
        var isBeside = way.Y < half.Y && way.Y > -half.Y;
        tip = isBeside ? new Vector2(MathF.CopySign(half.X, way.X), way.Y)
            : new Vector2(Math.Clamp(way.X, -straight, straight), MathF.CopySign(half.Y, way.Y));
    }

    /// <summary>Above it if there is room, else below; beside it only where both lack it.</summary>
    private Vector2 PlaceBeside(Rect at)
    {
        var (screen, size) = (Stage!.CanvasSize / 2, ActualSize);
        var x = Math.Clamp(at.Center.X, size.X / 2 - screen.X + Gap, screen.X - size.X / 2 - Gap);
        var (above, below) = (at.YMax + Gap + size.Y / 2, at.Y - Gap - size.Y / 2);
        if (above + size.Y / 2 <= Ceiling) return new Vector2(x, above);
        if (below - size.Y / 2 >= -screen.Y) return new Vector2(x, below);
        var isRight = at.XMax + Gap + size.X <= screen.X;
        return new Vector2(isRight ? at.XMax + Gap + size.X / 2 : at.X - Gap - size.X / 2,
            Math.Clamp(at.Center.Y, size.Y / 2 - screen.Y, screen.Y - size.Y / 2));
    }
}
