using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;

namespace Quendrix.Game.Fixtures.Preview;

/// <summary>Whom to look out for.</summary>
internal sealed class OpponentPreviewContent : Row
{
    /// <param name="open">Shows a player of the club.</param>
    public OpponentPreviewContent(MatchPreviewClubData club, Action<Guid, Guid> open) : base(spacing: 28, padding: new Insets(36, 28), vertical: Align.Stretch)
    {
        Grow = 1;
        Children =
        [
            new PreviewSide(club),
            new Column(20)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    Player("best_player", club.BestQualityPlayer, club, open), Player("best_batter", club.BestQualityBatsman, club, open),
                    Player("top_rated_player", club.TopRatedPlayer, club, open, $"{club.TopPlayerRating:0}×"),
                    new Row(20, vertical: Align.Stretch)
                    {
                        Grow = 1,
                        Children =
                        [
                            Figure("compare_run_rate", $"{club.ClubNetRR:+0.00;−0.00;0.00}"),
                            Figure("balls_for_wicket", club.BestBowlerStrikeRate > 0 ? $"{club.BestBowlerStrikeRate:0.0}" : "–"),
                            Figure("fame_tab", $"{club.ClubFame:#,0}"),
                            Figure("manager_level", $"{club.ManagerLevel}"),
                        ],
                    },
                ],
            },
        ];
    }

    private static Panel Figure(string name, string value) => new()
    {
        Fill = Surface.Head, Radius = 16, Width = 0, Grow = 1,
        Flow = new ColumnFlow { Padding = new Insets(20, 14), Horizontal = Align.Center, Vertical = Align.Center },
        Children =
        [
            new Label { Text = Localize(name), Style = Lettering.Note, SmallestSize = Lettering.Smallest },
            new Label { Text = value, Style = Lettering.Heading },
        ],
    };

    private static Button Player(string title, PlayerData? player, MatchPreviewClubData club, Action<Guid, Guid> open, string? figure = null)
    {
        // Before the first match nobody has been the best of one.
        if (player is null) return new Button { Active = false };
        var card = new Button
        {
            Look = new PanelLook { Fill = Surface.Head, Radius = 16 }, Grow = 1,
            Flow = new RowFlow { Spacing = 20, Padding = new Insets(28, 0) },
            Children =
            [
                new JerseyImage { Jersey = club.JerseyData, Number = player.ShirtNumber, Width = 84, Height = 84 },
                new Column
                {
                    Width = 0, Grow = 1,
                    Children =
                    [
                        new Label { Text = Localize(title), Style = Lettering.Note },
                        new Label { Text = PlayerUtils.GetFullName(player), Style = Lettering.Heading, SmallestSize = Lettering.Smallest },
                    ],
                },
            ],
        };
        var stars = card.Add(new QualityStarGroup());
        stars.SetQuality(player.CA);
        card.Add(new Label
        {
            Text = figure ?? DataManager.Instance.Quality.GetQualityPercent(player.CA).FormatPercent1Point(), Style = Lettering.Strong, Width = 96,
            TextAlign = Align.End,
        });
        card.Clicked.Add(() => open(player.ID, club.ClubID));
        return card;
    }
}
