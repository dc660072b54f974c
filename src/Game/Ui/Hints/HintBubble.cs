using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Hints;

/// <summary>Shows what <see cref="IExplained"/> elements say, beside them and above all else.</summary>
public sealed class HintBubble : Panel, IEachFrame
{
    private const float SecondsToRest = 0.5f;
    private const float Gap = 18;
    private const float TipSize = 20;
    private const float Rim = 2;

    private readonly Panel tip = new()
    {
        InFlow = false, Rotation = 45, Place = Place.Center(TipSize, TipSize), BorderColor = Ink.Mint, BorderWidth = Rim,
    };

    /// <summary>Covers the half of the tip that lies inside.</summary>
    private readonly Panel ground = new() { InFlow = false, Place = Place.Inside(new Insets(Rim)), Radius = 14 - Rim };
    private Element? subject;
    private float rested;

    public HintBubble()
    {
        Order = int.MaxValue;
        // The bubble is as dark as much of what it may lie on.
        (Radius, Fill) = (14, Ink.Mint);
        Shadow = Surface.CardShadow;
        IgnoresPointer = true;
        Painted = tip.Active = ground.Active = false;
        Add(tip);
        Add(ground);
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

    private void Leave(Element? next)
    {
        (subject, rested) = (next, 0);
        if (!Painted) return;
        foreach (var said in Children.Where(child => child != tip && child != ground).ToArray()) said.Destroy();
        Painted = tip.Active = ground.Active = false;
    }

    private void Open()
    {
        if (((IExplained)subject!).Explain() is not { } content) return;
        Add(content);
        Painted = tip.Active = ground.Active = true;
        ground.Fill = tip.Fill = ((IExplained)subject).BubbleColor;
        Place = Place.Center(float.NaN, float.NaN) with { Position = PlaceBeside(subject!.WorldRect) };
        PointAt(subject.WorldRect);
    }

    /// <summary>The tip looks out of the edge that is next to it.</summary>
    private void PointAt(Rect at)
    {
        var half = ActualSize / 2;
        // A bubble with a short word is all corners.
        var straight = Math.Max(0, half.X - Radius.TopLeft - TipSize);
        var way = at.Center - Place.Position;
        var isBeside = way.Y < half.Y && way.Y > -half.Y;
        tip.Position = isBeside ? new Vector2(MathF.CopySign(half.X, way.X), way.Y)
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
