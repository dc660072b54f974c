using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Main;

/// <summary>How many drills are chosen, and their signs.</summary>
internal sealed class SelectedDrillsRow : Row
{
    private const float PictureSize = 72;

    private static readonly PanelLook Free = new() { Fill = Surface.Foot, Radius = 18, BorderColor = Surface.Track, BorderWidth = 3 };

    private readonly Label count = new() { Style = Lettering.Hero with { Size = 64, LineHeight = 0.8f } };
    private readonly Row pictures = new(10);

    public SelectedDrillsRow() : base(24)
    {
        Add(new Column(horizontal: Align.Center)
        {
            Width = 130, Children = [count, new Label { Text = Localize("drills_chosen"), Style = Lettering.Note, SmallestSize = Lettering.Smallest }],
        });
        Add(pictures);
    }

    public void Show(IReadOnlyList<Drill?> slots)
    {
        count.Text = $"{slots.OfType<Drill>().Count()}";
        pictures.DestroyChildren();
        foreach (var drill in slots.OrderBy(static drill => drill is null))
            pictures.Add<Element>(drill is null
                ? new Panel { Size = new(PictureSize), Look = Free }
                : new Explained(Localize(drill.Name), new DrillPicture(PictureSize, drill)));
    }
}
