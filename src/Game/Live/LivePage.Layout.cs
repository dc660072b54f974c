using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Live.Field;
using Quendrix.Game.Reports.Highlights;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Reports.Scorecard;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Live;

/// <summary>
/// The field with the score in its corners on the left, everything else about the match in tabs beside it, or below it in high
/// windows.
/// </summary>
partial class LivePage
{
    private static readonly SKColor LightOn = 0xFFFF3B30;
    private static readonly string[] tabNames = ["match_cap", "scorecard", "highlights", "stadium"];

    private readonly LiveMatch2DContent field = new() { Place = Place.Inside(new Insets(6)) };
    private readonly LiveMatchScoreBoard board = new() { Place = Place.Fill };
    private readonly LiveMatchScoreBar bar = new() { Place = Place.Bottom(LiveMatchScoreBar.BarHeight, 12, 12) };
    private readonly Element scene = new() { Place = Place.Fill };
    private readonly Loading loading = new() { Place = Place.Fill };
    private readonly Tabs tabs = new(tabNames.Select(static name => Localize(name)));
    private readonly Element contents = new() { Grow = 1 };
    private readonly Panel liveLight = new() { Width = 18, Height = 18, Radius = 9, Fill = Surface.Glass };
    private readonly TextButton skipButton = new("") { Weight = ButtonWeight.Outlined };
    private readonly Glow skipGlow = new(radius: 16);
    private readonly TextButton formationButton = new(Localize("formation")) { Icon = "tactics", Weight = ButtonWeight.Outlined };
    private readonly BarLine line = new();

    private LiveStatisticsContent statistics = null!;
    private ScorecardContentUI scorecard = null!;
    private MatchHighlightsContent highlightsContent = null!;
    private MatchStadium stadium = null!;

    private void LayOut()
    {
        Add(line);
        foreach (var part in new Element[] { field, board, bar }) scene.Add(part);
        (field.EventReached, field.IsHeld) = (MakeSound, () => IsHeld);
        tabs.Changed.Add(_ => ShowTab());
        formationButton.Clicked.Add(ShowFormations);
        skipButton.Clicked.Add(OnSkipButtonClicked);
        skipButton.Add(skipGlow);
        HighestHeight = float.PositiveInfinity;
        Add(new PageCards([(912, 2)], highRows: [(900, 1), (480, 1)])
        {
            Children =
            [
                new Panel { Fill = Surface.DarkFoot, Radius = 24, ClipsChildren = true, Width = 0, Grow = 1030, Children = [scene, loading] },
                new Card
                {
                    Width = 0, Grow = 800, FootFill = Surface.DarkFoot, Body = [tabs, contents],
                    Foot =
                    [
                        liveLight, new Label { Text = Localize("live_box"), Style = Lettering.Medium with { Color = Ink.White } }, new Gap(),
                        formationButton, skipButton,
                    ],
                },
            ],
        });
    }
}
