using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Choosing;

/// <summary>A drill in short: its sign, its name and how hard it is.</summary>
public sealed class TrainingSelectDrillsNode : Panel
{
    private readonly DrillPicture picture = new(84);
    private readonly Label skillName = new() { Style = Lettering.Medium, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2 };
    private readonly IntensityMark intensity = new();

    public TrainingSelectDrillsNode()
    {
        Height = 108;
        Look = new PanelLook { Fill = Surface.Head, Radius = 18, BorderColor = Surface.Track, BorderWidth = 2 };
        CatchesPointer = false;
        Flow = new RowFlow { Spacing = 18, Padding = new Insets(12) };
        Children = [picture, new Column(8) { Width = 0, Grow = 1, Children = [skillName, intensity] }];
    }

    public Drill? Drill
    {
        set
        {
            if (value is null) return;
            picture.Drill = value;
            skillName.Text = Localize(value.Name);
            intensity.Value = value.Intensity;
        }
    }
}
