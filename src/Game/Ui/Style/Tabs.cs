/*
 * Makes one tab for each name, with a look, a bold green text and a green strip for the chosen
 * one.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>The tabs along the top of a card or popup.</summary>
public sealed class Tabs : ChoiceBar
{
    private static readonly TextStyle On = new(25, FontWeight.Bold) { Color = Ink.Green };
    private static readonly TextStyle Off = new(25) { Color = Ink.Soft };

    public Tabs(params IEnumerable<string> names) : base(names)
    {
        Fill = Surface.Tab;
        Height = 70;
        Flow = new RowFlow { Vertical = Align.Stretch };
    }

    protected override Choice Create(string name)
    {
        // With no width of their own and the same Grow, tabs share the bar equally, however long
        // their names are.
        var tab = new Choice(name, new PanelLook { Fill = Surface.Head }, On, Off) { Width = 0, Grow = 1 };
        tab.OnFace!.Add(new Panel { Place = Place.Bottom(6), Fill = Surface.Green });
        return tab;
    }
}
