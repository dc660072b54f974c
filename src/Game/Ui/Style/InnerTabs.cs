using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>A lighter row of names below the <see cref="Tabs"/> of a card, or in a card without any.</summary>
public sealed class InnerTabs : ChoiceBar
{
    private static readonly TextStyle On = new(23, FontWeight.Bold) { Color = Ink.White };
    private static readonly TextStyle Off = new(23) { Color = Ink.Soft };

    public InnerTabs(params IEnumerable<string> names) : base(names)
    {
        Height = 64;
        Flow = new RowFlow { Spacing = 8, Padding = new Insets(28, 8), Vertical = Align.Stretch };
    }

    protected override Choice Create(string name) => new(name, new PanelLook { Fill = Surface.Green, Radius = 24 }, On, Off);
}
