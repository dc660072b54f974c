using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Settings;

/// <summary>One setting: an icon, what it is, and what changes it.</summary>
internal sealed class OptionRow : Row
{
    public OptionRow(string icon, string text, params IEnumerable<Element> controls) : base(spacing: 18)
    {
        (Height, Grow) = (64, 1);
        Add(new Image { Width = 34, Height = 34, SpriteName = icon, Tint = Ink.Green });
        Add(new Label { Text = Localize(text), Style = Lettering.Body, SmallestSize = Lettering.Smallest, Grow = 1 });
        foreach (var control in controls) Add(control);
    }
}
