using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Identity;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Identity;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Tests.Ui.Looks;

internal sealed class HomeLook : Element
{
    public HomeLook()
    {
        Place = Place.Fill;
        Children =
        [
            new Card
            {
                Place = Place.TopLeft(32, 140, 1180, 600), Title = "Next match", Note = "League · Day 12", Accent = ColorPalette.MatchType.league,
                Body = [new Row(vertical: Align.Stretch) { Grow = 1, Children = [Side("R1", "Riverside Rovers", 4, "412.6", "68%", "WWLWW"), Middle(), Side("R3", "Harbour Lions", 3, "388.1", "54%", "LWLDW")] }],
                Foot =
                [
                    new Label { Text = "Preparation", Style = Lettering.Medium }, new Meter { Value = 0.82f, Grow = 1 },
                    new Label { Text = "82%", Style = Lettering.Strong }, new TextButton("Match preview"),
                ],
            },
            new Card
            {
                Place = Place.TopLeft(1240, 140, 648, 600), Title = "Last match", Note = "League", Accent = ColorPalette.MatchType.champion_league,
                Padding = new Insets(28, 16, 28, 28), Spacing = 20,
                Body =
                [
                    new Row
                    {
                        Children =
                        [
                            Emblem("R1", 88),
                            new Column(horizontal: Align.Center)
                            {
                                Grow = 1,
                                Children = [new Label { Text = "168 – 141", Style = Lettering.Score }, new Label { Text = "Riverside Rovers won by 27 runs", Style = Lettering.Note }],
                            },
                            Emblem("R4", 88),
                        ],
                    },
                    new Gap(),
                    new Remark("Strong start in the power play"), new Remark("R. Shah took 4 wickets"), new Remark("Too many extras conceded", isGood: false),
                ],
                Foot =
                [
                    new Label { Text = "Income", Style = Lettering.Note }, new Amount(IconType.Money, "42.5K"), new Amount(IconType.Token, "3"), new Amount(IconType.Rest, "2"),
                    new Gap(), new TextButton("Match report") { Weight = ButtonWeight.Outlined },
                ],
            },
            new Card
            {
                Place = Place.TopLeft(32, 768, 1180, 284), Title = "Season", Accent = ColorPalette.MatchType.cup, Padding = new Insets(28, 0, 28, 24),
                Body =
                [
                    new Row { Grow = 1, Children = [Number("12", "day"), Number("3<sup>rd</sup>", "in the league")] },
                    new TextButton("League table") { Weight = ButtonWeight.Outlined },
                ],
            },
            new Panel
            {
                Place = Place.TopLeft(1240, 768, 648, 284), Fill = Surface.Banner, Radius = 24, Shadow = Surface.CardShadow,
                Flow = new RowFlow { Spacing = 26, Padding = new Insets(36, 0) },
                Children =
                [
                    new Image { Width = 150, Height = 150, SpriteName = "trophy" },
                    new Column(10, horizontal: Align.Start)
                    {
                        Children =
                        [
                            new Label { Text = "Cup", Style = Lettering.Banner with { LineHeight = 0.9f } },
                            new Label { Text = "2 Hour(s) Cup · place 5", Style = Lettering.Body with { Color = Ink.Mint } },
                            new TextButton("Play now") { Weight = ButtonWeight.Gold },
                        ],
                    },
                ],
            },
        ];
    }

    private static Column Side(string emblem, string club, int stars, string strength, string percent, string form) =>
        new(8, align: Align.Center, horizontal: Align.Center)
        {
            Width = 0, Grow = 1,
            Children =
            [
                Emblem(emblem, 190),
                new Label { Text = club, Style = Lettering.Title with { LineHeight = 0.8f } },
                new Stars { Value = stars },
                new Row(6) { Children = [new Label { Text = strength, Style = Lettering.Medium }, new Label { Text = percent, Style = Lettering.Note }] },
                new FormBadges { Results = form },
            ],
        };

    private static EmblemImage Emblem(string id, float size) => new() { Emblem = new ClubEmblemData { ID = id, EmblemParts = [] }, Width = size, Height = size };

    private static Column Middle() => new(8, align: Align.Center, horizontal: Align.Center)
    {
        Children =
        [
            new Row(8) { Children = [new Image { Width = 26, Height = 26, SpriteName = "calendar", Tint = Ink.Soft }, new Label { Text = "Today", Style = Lettering.Body }] },
            new Label { Text = "18:30", Style = Lettering.Page with { Color = Ink.Dark } },
            new Label { Text = "VS", Style = Lettering.Score with { Size = 64, Color = Ink.Green } },
            new Label { Text = "Riverside Oval", Style = Lettering.Note },
        ],
    };

    private static Column Number(string number, string what) => new(horizontal: Align.Center)
    {
        Width = 0, Grow = 1,
        Children = [new RichLabel { Text = number, Style = Lettering.Hero with { LineHeight = 0.75f } }, new Label { Text = what, Style = Lettering.Body with { Color = Ink.Soft } }],
    };
}
