using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

/// <summary>A ball that doesn't come to rest, sparks in several places, and ornaments that make way.</summary>
internal sealed class EffectCard : Card
{
    private const float SparkSize = 320;

    private readonly Image[] trophies =
        [.. new[] { 0.2f, 0.5f, 0.8f }.Select(static at => new Image { SpriteName = "trophy", Place = Place.At(at, 0.5f, 90, 90) })];

    private readonly FxControls sparks;

    public EffectCard()
    {
        Title = Say("Effects", "เอฟเฟกต์");
        Accent = ColorPalette.MatchType.super_league;
        Grow = 1;
        Padding = new Insets(28);
        Spacing = 28;
        var bursts = trophies.Select(static _ => new Burst { Place = Place.Center(SparkSize, SparkSize) }).ToArray();
        sparks = new FxControls([.. bursts.Zip<Effect, Element>(trophies)]);
        Body =
        [
            new Panel
            {
                Height = 260, Fill = Surface.Banner, Radius = 20,
                Children =
                [
                    .. trophies, .. bursts,
                    new Image
                    {
                        SpriteName = "bonus_bowling", Place = Place.Center(64, 64, y: 20),
                        Children = [new AnimBouncingBall { Width = 340, Height = 70, Frequency = 5 }],
                    },
                ],
            },
            MakeWay(),
        ];
        Foot = [new TextButton(Say("Celebrate", "ฉลอง"), sparks.Spawn)];
    }

    /// <summary>The trophies stand beside the text only while it is in the middle.</summary>
    private static Element MakeWay()
    {
        var text = new Label { Text = Say("Pull me up or down", "ดึงขึ้นหรือลง"), Style = Lettering.Title, TextAlign = Align.Center, Height = 120 };
        var view = new ScrollView
        {
            Place = Place.Fill, ShowsBars = false, Content = new Column { Children = [new Element { Height = 70 }, text, new Element { Height = 170 }] },
        };
        var (left, right) = (Ornament(0, 60), Ornament(1, -60));
        return new Element
        {
            Height = 260, ClipsChildren = true,
            Children =
            [
                view, left, right,
                new AnimMoveOutFromContentPos
                {
                    Content = text, View = view,
                    MoveOutObjects = [new(left, new(60, 0), new(-90, 0)), new(right, new(-60, 0), new(90, 0))],
                },
            ],
        };
    }

    private static Image Ornament(float side, float x) => new() { SpriteName = "trophy", Place = Place.At(side, 0.5f, 80, 80, x) };
}
