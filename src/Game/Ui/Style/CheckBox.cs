using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>A tick before a text.</summary>
public sealed class CheckBox : Toggle
{
    private readonly Tick tick = new();

    public CheckBox(string text)
    {
        Height = 56;
        Radius = 10;
        Flow = new RowFlow { Spacing = 14 };
        Add(tick);
        Add(new Label { Text = text, Style = Lettering.Body });
    }

    protected override void ShowState()
    {
        base.ShowState();
        tick.IsOn = IsOn;
    }
}
