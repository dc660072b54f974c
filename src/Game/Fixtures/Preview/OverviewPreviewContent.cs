using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using SkiaSharp;

namespace Quendrix.Game.Fixtures.Preview;

/// <summary>What speaks for whom, and where everybody stands.</summary>
internal sealed class OverviewPreviewContent : Row
{
    private readonly MatchPreviewData match;
    private readonly (SKColor Home, SKColor Away) colors;
    private readonly Row formations = new(20);

    public OverviewPreviewContent(MatchPreviewData match) : base(spacing: 28, padding: new Insets(36, 28), vertical: Align.Start)
    {
        this.match = match;
        Grow = 1;
        var (home, away) = (match.HomeClub, match.AwayClub);
        colors = ColorsOf(home.JerseyData, away.JerseyData);
        Children =
        [
            new PreviewSide(home),
            new Column(14)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    Share("compare_run_rate", Math.Max(0, home.ClubNetRR), Math.Max(0, away.ClubNetRR)),
                    Share("compare_batting", home.AverageCAFromBatsmans, away.AverageCAFromBatsmans),
                    Share("compare_fielding", home.AverageCAFromFielders, away.AverageCAFromFielders),
                    formations, new Tabs(Localize("power_play"), Localize("regular_field")) { Height = 56, Radius = 16, Changed = { ShowFormations } },
                ],
            },
            new PreviewSide(away),
        ];
        ShowFormations(0);
    }

    private ShareBar Share(string name, float home, float away) => new(Localize(name), home, away, colors.Home, colors.Away);

    private void ShowFormations(int mode)
    {
        formations.DestroyChildren();
        var (home, away) = (match.HomeClub, match.AwayClub);
        formations.Add(new PreviewFormation(home.ClubName, mode == 0 ? home.FormationPowerplay : home.FormationRegular, colors.Home));
        formations.Add(new PreviewFormation(away.ClubName, mode == 0 ? away.FormationPowerplay : away.FormationRegular, colors.Away));
    }

    /// <summary>Two clubs of one colour are told apart by the guests' second one.</summary>
    private static (SKColor Home, SKColor Away) ColorsOf(ClubJerseyData? home, ClubJerseyData? away)
    {
        var first = Parse(home?.TeamPrimaryColor, Surface.Green);
        var second = Parse(away?.TeamPrimaryColor, Ink.Dark);
        return (first, first == second ? Parse(away?.TeamSecondaryColer, Ink.Dark) : second);
    }

    private static SKColor Parse(string? text, SKColor other) => SKColor.TryParse(text, out var color) ? color : other;
}
