using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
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
                    Player("best_player", club.BestQualityPlayer), Player("best_batter", club.BestQualityBatsman), Player("top_rated_player", club.TopRatedPlayer),
                ],
            },
        ];
    }

    private static Panel Player(string title, PlayerData? player) => new()
    {
        Fill = Surface.Head, Radius = 16, Height = 110, Flow = new RowFlow { Spacing = 20, Padding = new Insets(28, 0) },
        Children =
        [
            new Column
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label { Text = Localize(title), Style = Lettering.Note },
                    new Label { Text = player is null ? "–" : $"{player.FirstName} {player.LastName}", Style = Lettering.Heading, SmallestSize = Lettering.Smallest },
                ],
            },
        ],
    };
}
