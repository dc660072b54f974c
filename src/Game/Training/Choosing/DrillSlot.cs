using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Choosing;

/// <summary>A place for one of the training's drills. What is in it can be taken out again.</summary>
internal sealed class DrillSlot : CarrySpot
{
    private readonly TrainingSelectDrillsNode chip = new() { Place = Place.Fill };
    private readonly IconButton closeButton;
    private readonly Label number;

    public DrillSlot(int slot, Action clear)
    {
        Name = NameOf(slot);
        Height = 120;
        Look = new PanelLook { Fill = Surface.Foot, Radius = 18, BorderColor = Surface.Track, BorderWidth = 3 };
        Spot = new DrillSpot(null, slot);
        Children =
        [
            number = new Label
            {
                Place = Place.Fill, Text = $"{slot + 1}", Style = Lettering.Banner with { Color = Surface.Track },
                TextAlign = Align.Center, VerticalAlign = Align.Center,
            },
            chip,
            closeButton = new IconButton("close", clear, size: 44) { Place = Place.TopRight(-8, -8, 44, 44), Weight = ButtonWeight.Outlined },
        ];
    }

    /// <param name="slot">From 0.</param>
    public static string NameOf(int slot) => $"slot {slot + 1}";

    public Drill? Drill
    {
        set
        {
            IsVacant = value is null;
            chip.Active = closeButton.Active = !IsVacant;
            number.Active = IsVacant;
            chip.Drill = value;
        }
    }
}
