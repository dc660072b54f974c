using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>A switch between a few views of the same thing, on dark ground.</summary>
public class Segments : ChoiceBar
{
    private static readonly TextStyle On = new(24, FontWeight.Bold);
    private static readonly TextStyle Off = new(24) { Color = Ink.Mint };

    public Segments(params IEnumerable<string> names) : base(names)
    {
        Fill = Surface.Deep;
        Radius = 30;
        Height = 60;
        Flow = new RowFlow { Padding = new Insets(6), Vertical = Align.Stretch };
    }

    protected override Choice Create(string name) => new(name, new PanelLook { Fill = Surface.Green, Radius = 24 }, On, Off);
}
