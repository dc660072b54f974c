/*
 * Draws one row with a round light and a name, and passes clicks and menu requests to its owner.
 * Light and name are fixed at construction, so another status needs a new row, which SocialUI
 * makes by rebuilding its lists.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Debug.Chat.Window;

/// <summary>Somebody in a list, with a light for whether he is there.</summary>
internal sealed class SocialUIPerson : Button, IMenuHandler
{
    public SocialUIPerson(string name, SKColor status, Action click)
    {
        (Height, Radius, Fill, Flow) = (52, 12, Surface.Head, new RowFlow { Spacing = 12, Padding = new Insets(14, 0) });
        Add(new Panel { Width = 16, Height = 16, Radius = 8, Fill = status });
        Add(new Label { Text = name, Style = Lettering.Note });
        Clicked.Add(click);
    }

    /// <summary>For the right button.</summary>
    public Action<SocialUIPerson>? Asked { get; init; }

    /// <summary>
    /// Where Asked wasn't set, as for blocked clubs, nothing happens.
    /// </summary>
    public void MenuAsked(PointerEvent pointer) => Asked?.Invoke(this);
}
