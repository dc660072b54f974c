using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Profile;

/// <summary>One speciality to choose: its icon and name.</summary>
internal sealed class SpecialityToggle : Toggle
{
    public SpecialityToggle(SPEC spec, string name)
    {
        Spec = spec;
        (Width, Grow, Height, Radius) = (0, 1, 56, 14);
        OffFace = new Panel { Place = Place.Fill, Fill = Surface.Card, Radius = 14 };
        OnFace = new Panel { Place = Place.Fill, Fill = Surface.Selected, Radius = 14, BorderColor = Surface.Green, BorderWidth = 3 };
        var icon = new UINodeSpec(34);
        icon.SetSpec(spec, isTraining: false);
        Add(new Row(10, new Insets(14, 0))
        {
            Place = Place.Fill,
            Children = [icon, new Label { Text = name, Style = Lettering.Note with { Color = Ink.Dark }, SmallestSize = Lettering.Smallest, Grow = 1 }],
        });
    }

    public SPEC Spec { get; }
}
