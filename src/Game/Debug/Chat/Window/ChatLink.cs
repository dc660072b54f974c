/*
 * Shows a bold text as a button that changes colour under the pointer. A click and a request for
 * the menu both hand the link itself to the callbacks from the constructor, so that their owner
 * knows which element was pressed and can open a menu beside it.
 */
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Debug.Chat.Window;

/// <summary>A name in a message that leads somewhere.</summary>
internal sealed class ChatLink : Button, IMenuHandler
{
    private static readonly SKColor HoverColor = new(104, 205, 255);

    private readonly Label label;
    /// <summary>
    /// Kept because hovering overwrites the label's colour, and PointerExited has to bring back the
    /// one that was given.
    /// </summary>
    private readonly SKColor color;
    private readonly Action<ChatLink>? ask;

    /// <param name="ask">For the right button; null where there is nothing more to do.</param>
    public ChatLink(string text, SKColor color, Action<ChatLink> click, Action<ChatLink>? ask = null)
    {
        (this.color, this.ask) = (color, ask);
        Flow = new RowFlow();
        Radius = 6;
        Add(label = new Label { Text = text, Style = Lettering.Note with { Color = color, Weight = FontWeight.Bold } });
        Clicked.Add(() => click(this));
    }

    public void MenuAsked(PointerEvent pointer) => ask?.Invoke(this);

    public override void PointerEntered(PointerEvent pointer)
    {
        base.PointerEntered(pointer);
        label.Style = label.Style with { Color = HoverColor };
    }

    public override void PointerExited(PointerEvent pointer)
    {
        base.PointerExited(pointer);
        label.Style = label.Style with { Color = color };
    }
}
