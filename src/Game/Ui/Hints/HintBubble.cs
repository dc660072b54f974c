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
    private const float Gap = 10;

    private Element? subject;
    private float rested;

    public HintBubble()
    {
        Order = int.MaxValue;
        Fill = Surface.DarkFoot;
        Radius = 14;
        Shadow = Surface.CardShadow;
        IgnoresPointer = true;
        Painted = false;
        Flow = new ColumnFlow { Padding = new Insets(18, 10) };
    }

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
        DestroyChildren();
        Painted = false;
    }

    private void Open()
    {
        if (((IExplained)subject!).Explain() is not { } content) return;
        Add(content);
        Painted = true;
        Place = Place.Center(float.NaN, float.NaN) with { Position = PlaceBeside(subject!.WorldRect) };
    }

    /// <summary>Above it if there is room, else below; beside it only where both lack it.</summary>
    private Vector2 PlaceBeside(Rect at)
    {
        var (screen, size) = (Stage!.CanvasSize / 2, ActualSize);
        var x = Math.Clamp(at.Center.X, size.X / 2 - screen.X + Gap, screen.X - size.X / 2 - Gap);
        var (above, below) = (at.YMax + Gap + size.Y / 2, at.Y - Gap - size.Y / 2);
        if (above + size.Y / 2 <= screen.Y) return new Vector2(x, above);
        if (below - size.Y / 2 >= -screen.Y) return new Vector2(x, below);
        var isRight = at.XMax + Gap + size.X <= screen.X;
        return new Vector2(isRight ? at.XMax + Gap + size.X / 2 : at.X - Gap - size.X / 2,
            Math.Clamp(at.Center.Y, size.Y / 2 - screen.Y, screen.Y - size.Y / 2));
    }
}
