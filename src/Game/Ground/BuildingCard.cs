using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground;

/// <summary>A card about one building: its name, its level, a picture, and what there is to say.</summary>
internal abstract class BuildingCard : Box
{
    public const float CardWidth = 540;

    private readonly Label title;
    private readonly Label level;
    private readonly BuildingImage picture = new() { Place = Place.Fill };
    private readonly Badge badge = new(44)
    {
        Place = Place.TopLeft(24, 20, float.NaN, 44), Color = Surface.Deep, Radius = 22, Flow = new RowFlow { Padding = new Insets(20, 0) },
    };
    private readonly Label details = new() { Style = Lettering.Note, Wraps = true };
    private readonly Column lines = new(6);
    private (FacilityType, int, SKColor) pictured;

    protected BuildingCard(Action close) : this(new Label { Style = Lettering.Heading }, new Label { Style = Lettering.Note }, close)
    {
    }

    private BuildingCard(Label title, Label level, Action close) : base(Head(title, level, close), footHeight: 104, margin: 28)
    {
        (this.title, this.level) = (title, level);
        Place = Place.TopRight(32, 140, CardWidth, float.NaN);
        (Radius, Shadow) = (24, Surface.CardShadow);
        Body =
        [
            new Panel { Height = 250, Fill = PictureGround, ClipsChildren = true, Children = [picture, badge] },
            new Column(8, new Insets(28, 16)) { Children = [details, lines] },
        ];
    }

    private static SKColor PictureGround => 0xFF0F3C2F;

    protected void Show(FacilityType facility, GroundState ground, int shownLevel, IEnumerable<Element> contents)
    {
        var (current, highest) = (ground.LevelOf(facility), DataManager.Instance.GroundConfig.GetMaxLevel(facility));
        title.Text = Localize($"{facility}");
        level.Text = current >= highest ? Localize("building_highest") : Localize("building_level_of", current, highest);
        ShowPicture(facility, shownLevel, ground.Colour);
        badge.Text = $"{Localize("building_level", shownLevel)} · {Localize($"{facility}{shownLevel}_Name")}";
        details.Text = Localize($"{facility}{shownLevel}_Details");
        lines.DestroyChildren();
        foreach (var line in contents) lines.Add(line);
    }

    internal static Element Line(string icon, string name, Element value) => new Row(16)
    {
        Height = 54,
        Children =
        [
            new Image { SpriteName = icon, Width = 36, Height = 36 },
            new Label { Text = name, Style = Lettering.Body, SmallestSize = Lettering.Smallest, Grow = 1, Width = 0 }, value,
        ],
    };

    protected static Element Line(string icon, string name, string value) =>
        Line(icon, name, new Label { Text = value, Style = Lettering.Strong });

    protected static Column Figure(string name, string value, Align align = Align.Start, SKColor? colour = null) => new(0, align: align)
    {
        Children =
        [
            new Label { Text = name, Style = Lettering.Note, TextAlign = align },
            new Label { Text = value, Style = Lettering.Score with { Size = 46, Color = colour ?? Ink.Dark }, TextAlign = align },
        ],
    };

    protected static Element Separator() => new Panel { Height = 2, Fill = Surface.Line };

    /// <summary>It comes a moment later. Until then the frame is empty, and shows no other building.</summary>
    private void ShowPicture(FacilityType facility, int level, SKColor colour)
    {
        if (pictured == (facility, level, colour)) return;
        pictured = (facility, level, colour);
        picture.Sprite = null;
        picture.Show(facility, level, colour);
    }

    private static Panel Head(Label title, Label level, Action close) => new()
    {
        Fill = Surface.Head, Height = 76,
        Children =
        [
            new Row(14, new Insets(28, 0, 12, 6))
            {
                Place = Place.Fill, Children = [title, level, new Gap(), new IconButton("close", close, 52) { Weight = plain }],
            },
            new Panel { Place = Place.Bottom(6), Fill = Surface.Green },
        ],
    };

    private static readonly ButtonWeight plain = new(new PanelLook { Fill = Surface.Foot }, Ink.Dark);
}
