using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Squad.Tactics;

/// <summary>An option of a tactic, and in plain words what it does.</summary>
internal sealed class TacticChoice : Toggle
{
    private const float NameWidth = 190;

    private readonly Label name = new() { Width = NameWidth, SmallestSize = Lettering.Smallest };
    private readonly Label info = new() { Width = 0, Grow = 1, Wraps = true };

    public TacticChoice(string name, string info)
    {
        (this.name.Text, this.info.Text) = (name, info);
        Radius = 14;
        (Height, Grow) = (0, 1);
        Flow = new RowFlow { Spacing = 16, Padding = new Insets(20, 0) };
        Add(this.name);
        Add(this.info);
        ShowState();
    }

    protected override void ShowState()
    {
        base.ShowState();
        Fill = IsOn ? Surface.Green : Surface.Head;
        name.Style = Lettering.Strong with { Size = 24, Color = IsOn ? Ink.White : Ink.Green };
        info.Style = Lettering.Note with { Color = IsOn ? Ink.White : Ink.Soft };
    }
}
