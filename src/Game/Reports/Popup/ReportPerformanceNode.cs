using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>A player's figures on a card, with remarks on its back. A press turns it.</summary>
internal sealed class ReportPerformanceNode : Button
{
    public static readonly Vector2 Measure = new(236, 264);

    public ReportPerformanceNode(MatchReportData report, TeamData team, LiveStats.TeamStats side, PlayerData player, bool isBowler)
    {
        var stats = side.PlayersStats.GetValueOrDefault(player.ID) ?? new LiveStats.PlayerStats();
        (Width, Height) = (Measure.X, Measure.Y);
        Look = new PanelLook { Fill = Surface.Head, Radius = 18 };
        ClipsChildren = true;
        var comments = PlayerComments.Of(player, team, side, isBowler).ToArray();
        var front = Add(Front(report, team, player, Figures(stats, isBowler), isBowler));
        front.Add(new Gap());
        front.Add(Signs(player, stats, comments));
        var back = Add(Back(comments));
        back.Active = false;
        Clicked.Add(() => CardFlip.Flip(this, front, back));
    }

    private static (string Name, string Value)[] Figures(LiveStats.PlayerStats stats, bool isBowler) => isBowler
        ? [("bowling_figures", $"{stats.WicketsTaken}-{stats.RunsLost + stats.ExtraLost}"), ("economy", $"{stats.Economy:0.00}")]
        :
        [
            ("runs", stats.BallBatted > 0 ? $"{stats.RunsScored}" : "–"),
            ("strike_rate", stats.BallBatted > 0 ? $"{stats.StrikeRate:0.00}" : "–"),
        ];

    private static Column Front(MatchReportData report, TeamData team, PlayerData player, (string Name, string Value)[] figures, bool isBowler)
    {
        var color = isBowler ? ColorPalette.Header.BL : ColorPalette.Header.BT;
        return new Column(6)
        {
            Place = Place.Fill,
            Children =
            [
                new Panel
                {
                    Fill = color.BG, Height = 44, Flow = new RowFlow { Padding = new Insets(14, 0), Horizontal = Align.Center },
                    Children =
                    [
                        new Label
                        {
                            Text = PlayerUtils.GetShortName(player), Style = Lettering.Small with { Color = color.Text },
                            SmallestSize = Lettering.Smallest,
                        },
                    ],
                },
                new Row(10, new Insets(14, 0), align: Align.Center)
                {
                    Children =
                    [
                        new JerseyImage { Jersey = team.Club.GetActiveJerseyData(), Number = player.ShirtNumber, Width = 84, Height = 84 },
                        Rating(report.GetPlayerMatchRating(player.ID), isBest: player.ID == report.manOfMatch),
                    ],
                },
                new Column(2, new Insets(18, 0)) { Children = [.. figures.Select(static figure => Figure(figure.Name, figure.Value))] },
            ],
        };
    }

    private static Column Rating(float rating, bool isBest) => new(8, horizontal: Align.Center)
    {
        Children =
        [
            new Image { SpriteName = "trophy", Width = 34, Height = 34, Active = isBest },
            new Badge(48)
            {
                Text = $"{rating:0.0}", Color = isBest ? Ink.Star : ColorPalette.Font.rating[Math.Clamp((int)rating - 5, 0, 4)], TextColor = Ink.Dark,
            },
        ],
    };

    private static Row Figure(string name, string value) => new()
    {
        Children =
        [
            new Label { Text = Localize(name), Style = Lettering.Small }, new Gap(),
            new Label { Text = value, Style = Lettering.Strong with { Size = 24, LineHeight = 0.85f } },
        ],
    };

    /// <summary>What can be read on the back, and how the player came out of the match.</summary>
    private static Row Signs(PlayerData player, LiveStats.PlayerStats stats, IReadOnlyList<ReportComment> comments)
    {
        var status = new UIStat(30);
        status.SetStat(stats.IsInjured, player.ConditionInt, contractExpireThisSeason: false);
        return new Row(8, new Insets(18, 0, 18, 12))
        {
            Height = 42,
            Children =
            [
                .. comments.Where(static comment => comment.Direction != CommentDirection.Neutral)
                    .Select(static comment => new Image
                    {
                        Width = 26, Height = 26, SpriteName = comment.Direction == CommentDirection.Positive ? "good" : "bad",
                    }),
                new Gap(), status,
            ],
        };
    }

    private static Column Back(IEnumerable<ReportComment> comments) => new(8, new Insets(12, 14))
    {
        Place = Place.Fill,
        Children =
        [
            .. comments.DefaultIfEmpty(new ReportComment(CommentDirection.Neutral, "no_comment"))
                .Select(static comment => new CommentLine(comment, Lettering.Smallest)),
        ],
    };
}
