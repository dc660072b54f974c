using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Squad;

/// <summary>One thing that the squad lacks, or a question about it, with buttons for what can be done.</summary>
internal sealed class PreparationItem : Panel
{
    public PreparationItem(string icon, string text, params IEnumerable<TextButton> buttons)
    {
        Fill = Surface.Head;
        Radius = 16;
        Flow = new RowFlow { Spacing = 16, Padding = new Insets(20, 14) };
        Add(new Image { Width = 48, Height = 48, SpriteName = icon });
        Add(new Label { Text = text, Style = Lettering.Body, Wraps = true, Grow = 1 });
        foreach (var button in buttons) Add(button);
    }
}
