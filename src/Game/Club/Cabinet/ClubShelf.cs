using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>A cabinet of wood and felt: what the club wears stands above, what it has won below.</summary>
public sealed class ClubShelf : Panel
{
    private static readonly Fill Wood = new(0xFF8E5D3B, 0xFF5C3825);
    private static readonly Fill Board = new(0xFFC08A5C, 0xFF6E452D);
    private static readonly Fill Brass = new(0xFFFFDF7E, 0xFFD9A02B);

    private readonly Label clubNameText = new()
    {
        Style = Lettering.Title with { Color = 0xFF3B2A00 }, SmallestSize = Lettering.Smallest, TextAlign = Align.Center,
    };
    private readonly Label managerLvText = new() { Style = Lettering.Small with { Color = 0xFF5A4310 }, TextAlign = Align.Center };
    private readonly EmblemImage emblem;
    private readonly JerseyImage jersey;
    private readonly Podium podium;
    private readonly Row plaque;

    /// <param name="press">What a press on emblem or jersey does; nothing without it.</param>
    /// <param name="size">Of what stands in it, compared with the club's own page.</param>
    public ClubShelf(Action? press = null, float size = 1)
    {
        emblem = new EmblemImage { Place = Place.At(0.5f, 0, 280 * size, 280 * size, y: 26 * size) };
        jersey = new JerseyImage { Place = Place.At(0.5f, 1, 280 * size, 280 * size, y: -49 * size) };
        podium = new Podium(size) { Place = Place.Inside(new Insets(18, 0)) };
        Look = new PanelLook { Fill = Wood, Radius = 28, BorderColor = 0x40FFFFFF, BorderWidth = 3, Shadow = Surface.CardShadow };
        Flow = new ColumnFlow { Padding = new Insets(28, 14, 28, 28) };
        Children =
        [
            plaque = new Row(align: Align.Center) { Height = 98, Children = [MakePlaque()] },
            new Showcase
            {
                Grow = 1, Height = 0,
                Children = [new Row(vertical: Align.Stretch) { Place = Place.Fill, Children = [MakeStand(press, size), MakeHanger(press, size)] }],
            },
            new Panel { Height = 18, Fill = Board },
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

    private static Button MakePlace(Action? press, params Element[] children)
    {
        var place = new Button { Width = 0, Grow = 1, Radius = 20, CatchesPointer = press is not null, Children = children };
        foreach (var child in children) child.CatchesPointer = false;
        if (press is not null) place.Clicked.Add(press);
        return place;
    }

    private Panel MakePlaque() => new()
    {
        Look = new PanelLook { Fill = Brass, Radius = 14, Lip = 3 }, Width = 440, Height = 84,
        Flow = new ColumnFlow { Vertical = Align.Center, Spacing = -6, Padding = new Insets(20, 0, 20, 4) }, Children = [clubNameText, managerLvText],
    };

    private Button MakeStand(Action? press, float size) => MakePlace(press,
        new Panel { Place = Place.At(0.5f, 0, 190 * size, 26 * size), Look = new PanelLook { Fill = Board, Radius = new Corners(8, 8, 0, 0) } },
        new Panel { Place = Place.At(0.5f, 0, 150 * size, 8 * size, y: 26 * size), Fill = Brass }, emblem);

    private Button MakeHanger(Action? press, float size) => MakePlace(press,
        new Image { Place = Place.At(0.5f, 1, 130 * size, 130 * size, y: -6 * size), SpriteName = "hanger", Tint = 0xFFF2B632 }, jersey);
}
