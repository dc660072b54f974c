using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using SkiaSharp;

namespace Quendrix.Game.Fixtures.Preview;

/// <summary>What speaks for whom.</summary>
internal sealed class OverviewPreviewContent : Row
{
    public OverviewPreviewContent(MatchPreviewData match) : base(spacing: 28, padding: new Insets(36, 28), vertical: Align.Start)
    {
        Grow = 1;
        var (home, away) = (match.HomeClub, match.AwayClub);
        var (homeColor, awayColor) = ColorsOf(home.JerseyData, away.JerseyData);
        Children =
        [
            new PreviewSide(home),
            new Column(24)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new ShareBar(Localize("compare_run_rate"), Math.Max(0, home.ClubNetRR), Math.Max(0, away.ClubNetRR), homeColor, awayColor),
                    new ShareBar(Localize("compare_batting"), home.AverageCAFromBatsmans, away.AverageCAFromBatsmans, homeColor, awayColor),
                    new ShareBar(Localize("compare_fielding"), home.AverageCAFromFielders, away.AverageCAFromFielders, homeColor, awayColor),
                ],
            },
            new PreviewSide(away),
        ];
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
