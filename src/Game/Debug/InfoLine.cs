/*
 * Lays a text over the game that lets the pointer through, so play goes on beneath it. A derived
 * class sets Text from its EachFrame, and Toggle switches it on and off.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Debug;

/// <summary>A line over everything else that keeps telling developers something while they play.</summary>
internal abstract class InfoLine : Panel, IEachFrame, IOneOfAKind
{
    private const int AboveAll = 40;

    private readonly Label text = new() { Style = Lettering.Note with { Color = Ink.White } };

    protected InfoLine()
    {
        (Order, IgnoresPointer, Fill) = (AboveAll, true, Surface.Deep);
        Flow = new RowFlow { Padding = new Insets(16, 6), Vertical = Align.Center };
        Add(text);
    }

    protected string Text
    {
        get => text.Text;
        set => text.Text = value;
    }

    public static void Toggle<T>() where T : InfoLine, new()
    {
        // The stage itself is asked whether a line of this type is there, so no flag has to be
        // kept: the first call adds one, the next destroys it.
        if (Engine.Stage.Current.The<T>() is { } shown) shown.Destroy();
        else Engine.Stage.Current.Kept.Add(new T());
    }

    public abstract void EachFrame(float seconds);
}
