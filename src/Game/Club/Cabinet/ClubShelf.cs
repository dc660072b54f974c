using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>A cabinet of wood and felt: what the club wears stands above, what it has won below.</summary>
public sealed class ClubShelf : Panel
{
    private readonly Label clubNameText = new()
    {
        Style = Lettering.Title with { Color = 0xFF3B2A00 }, SmallestSize = Lettering.Smallest, TextAlign = Align.Center,
    };
    private readonly Label managerLvText = new() { Style = Lettering.Small with { Color = 0xFF5A4310 }, TextAlign = Align.Center };
    private readonly EmblemStand emblem;
    private readonly JerseyHanger jersey;
    private readonly Podium podium;
    private readonly Row plaque;

    /// <param name="press">What a press on emblem or jersey does; nothing without it.</param>
    /// <param name="size">Of what stands in it, compared with the club's own page.</param>
    public ClubShelf(Action? press = null, float size = 1)
    {
        emblem = new EmblemStand(press, size) { Width = 0, Grow = 1 };
        jersey = new JerseyHanger(press, size) { Width = 0, Grow = 1 };
        podium = new Podium(size) { Place = Place.Inside(new Insets(18, 0)) };
        Look = Timber.Walls;
        Flow = new ColumnFlow { Padding = new Insets(28, 14, 28, 28) };
        Children =
        [
            plaque = new Row(align: Align.Center) { Height = 98, Children = [MakePlaque()] },
            new Showcase
            {
                Grow = 1, Height = 0,
                Children = [new Row(vertical: Align.Stretch) { Place = Place.Fill, Children = [emblem, jersey] }],
            },
            new Panel { Height = 18, Fill = Timber.Board },
            new Showcase { Grow = 1.15f, Height = 0, Children = [podium] },
        ];
    }

    public void Show(ShelfContents contents)
    {
        (clubNameText.Text, plaque.Active) = (contents.ClubName, contents.ClubName.Length > 0);
        managerLvText.Active = contents.ManagerLevel is not null;
        managerLvText.Text = Localize("shelf_manager_level", contents.ManagerLevel ?? 0);
        (emblem.Emblem, jersey.Jersey) = (contents.Emblem, contents.Jersey);
        podium.Show(contents);
    }

    private Panel MakePlaque() => new()
    {
        Look = Timber.Plaque, Width = 440, Height = 84,
        Flow = new ColumnFlow { Vertical = Align.Center, Spacing = -6, Padding = new Insets(20, 0, 20, 4) }, Children = [clubNameText, managerLvText],
    };
}
