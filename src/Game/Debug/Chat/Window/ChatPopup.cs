using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Debug.Chat.Window;

/// <summary>What one can do with a name that was pressed. A press beside it closes it.</summary>
internal sealed class ChatPopup : Element, IPressHandler
{
    private const float MenuWidth = 260;
    private const float OptionHeight = 60;
    private const float Gap = 10;

    /// <param name="at">What was pressed; the menu opens above it, or below where there is no room.</param>
    public ChatPopup(Element owner, Element at, params IReadOnlyList<(string Name, Action Run)> options)
    {
        Place = Place.Fill;
        CatchesPointer = true;
        var (from, pressed, height) = (owner.WorldRect, at.WorldRect, options.Count * OptionHeight + (options.Count + 1) * Gap);
        var bottom = pressed.YMax + Gap + height < from.YMax ? pressed.YMax + Gap : pressed.Y - Gap - height;
        Add(new Panel
        {
            Place = Place.BottomLeft(pressed.X - from.X, bottom - from.Y, MenuWidth, height),
            Fill = Surface.Card, Radius = 16, Shadow = Surface.PopupShadow, Flow = new ColumnFlow { Padding = new Insets(Gap), Spacing = Gap },
            Children = [.. options.Select(option => new TextButton(option.Name, () => Choose(option.Run)) { Weight = ButtonWeight.Outlined })],
        });
    }

    public void Pressed(PointerEvent pointer)
    {
        if (pointer.Target == this) Destroy();
    }

    public void Released(PointerEvent pointer)
    {
    }

    private void Choose(Action run)
    {
        Destroy();
        run();
    }
}
