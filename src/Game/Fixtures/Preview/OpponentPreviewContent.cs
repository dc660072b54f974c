using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Players;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;

namespace Quendrix.Game.Fixtures.Preview;

/// <summary>Whom to look out for.</summary>
internal sealed class OpponentPreviewContent : Row
{
    public OpponentPreviewContent(MatchPreviewClubData club) : base(spacing: 28, padding: new Insets(36, 28), vertical: Align.Start)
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
                    Player("best_player", club.BestQualityPlayer, club), Player("best_batter", club.BestQualityBatsman, club),
                    Player("top_rated_player", club.TopRatedPlayer, club),
                ],
            },
        ];
    }

    private static Button Player(string title, PlayerData? player, MatchPreviewClubData club)
    {
        var card = new Button
        {
            Look = new PanelLook { Fill = Surface.Head, Radius = 16 }, Height = 110, Interactable = player is not null,
            Flow = new RowFlow { Spacing = 20, Padding = new Insets(28, 0) },
            Children =
            [
                new JerseyImage { Jersey = club.JerseyData, Number = player?.ShirtNumber, Width = 84, Height = 84 },
                new Column
                {
                    Width = 0, Grow = 1,
                    Children =
                    [
                        new Label { Text = Localize(title), Style = Lettering.Note },
                        new Label { Text = player is null ? "–" : PlayerUtils.GetFullName(player), Style = Lettering.Heading, SmallestSize = Lettering.Smallest },
                    ],
                },
            ],
        };
        if (player is not null) card.Clicked.Add(() => PlayerViewPopup.Open(player.ID, club.ClubID));
        return card;
    }
}
