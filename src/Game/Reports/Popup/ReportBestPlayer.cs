using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>The player of the match, and what he did: his runs, or his wickets where these counted for more.</summary>
internal sealed class ReportBestPlayer : Panel
{
    /// <summary>What a wicket is worth beside runs.</summary>
    private const int RunsForWicket = 20;

    private const float Corner = 18, Frame = 4;

    public ReportBestPlayer(MatchReportData report)
    {
        (Fill, Radius, ClipsChildren) = (Surface.Head, Corner, true);
        (BorderColor, BorderWidth) = (Ink.Gold, Frame);
        Flow = new ColumnFlow { Padding = new Insets(Frame, 0, Frame, Frame) };
        var team = report.homeTeam.Squad.GetPlayerData(report.manOfMatch) is null ? report.awayTeam : report.homeTeam;
        if (team.Squad.GetPlayerData(report.manOfMatch) is not { } player) return;
        var stats = (team == report.homeTeam ? report.homeStats : report.awayStats).PlayersStats.GetValueOrDefault(player.ID) ?? new LiveStats.PlayerStats();
        var isBowler = stats.WicketsTaken * RunsForWicket > stats.RunsScored;
        Children =
        [
            new Panel
            {
                Fill = Ink.Gold, Height = 48, Flow = new RowFlow { Spacing = 12, Padding = new Insets(20, 0) },
                Children =
                [
                    new Image { Width = 28, Height = 28, SpriteName = "trophy" },
                    new Label { Text = Localize("best_of_match"), Style = Lettering.Strong with { Size = 22 }, SmallestSize = Lettering.Smallest },
                ],
            },
            new Row(16, new Insets(18, 8))
            {
                Grow = 1,
                Children =
                [
                    new JerseyImage { Jersey = team.Club.GetActiveJerseyData(), Number = player.ShirtNumber, Width = 124, Height = 124 },
                    new Column
                    {
                        Width = 0, Grow = 1,
                        Children =
                        [
                            new Row(10)
                            {
                                Children =
                                [
                                    new Label { Text = PlayerUtils.GetShortName(player), Style = Lettering.Medium, SmallestSize = Lettering.Smallest },
                                    new RoleBadge(32) { Role = player.GetRole() },
                                ],
                            },
                            new Row(8)
                            {
                                Children =
                                [
                                    new Label
                                    {
                                        Text = $"{(isBowler ? stats.WicketsTaken : stats.RunsScored)}",
                                        Style = Lettering.Score with { Color = Ink.Green, LineHeight = 0.8f },
                                    },
                                    new Label { Text = Localize(isBowler ? "wickets_taken" : "runs_scored"), Style = Lettering.Note },
                                ],
                            },
                        ],
                    },
                ],
            },
            new Panel
            {
                Fill = Surface.Foot, Radius = Corners.Bottom(Corner - Frame), Height = 44,
                Flow = new RowFlow { Padding = new Insets(14, 0), Horizontal = Align.Center },
                Children =
                [
                    new Label
                    {
                        Text = isBowler ? Localize("best_bowling", Core.MatchTexts.CountOvers(stats.BallBowled), stats.RunsLost + stats.ExtraLost)
                            : Localize("best_batting", stats.BallBatted, stats.Scored4, stats.Scored6),
                        Style = Lettering.Small, SmallestSize = Lettering.Smallest,
                    },
                ],
            },
        ];
    }
}
