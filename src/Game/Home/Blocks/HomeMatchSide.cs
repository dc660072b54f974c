using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Home.Blocks;

/// <summary>
/// One of the two clubs of the next match: how good its squad is, and how its last matches went. Beside a longer name, a short
/// one leaves as much room.
/// </summary>
public sealed class HomeMatchSide : Column
{
    public HomeMatchSide(CricketHomePageMatchPreviewClubData club) : base(8, new Insets(16, 20, 16, 0), horizontal: Align.Center)
    {
        Width = 0;
        Grow = 1;
        Children =
        [
            new ClubEmblem(168, club.ClubID, club.EmblemData),
            new ClubName(club.ClubID, club.ClubName) { Grow = 1 },
        ];
        // Every squad is worth something: without a value nothing is known of it.
        if (club.ClubCA > 0) AddStrength(club);
    }

    private void AddStrength(CricketHomePageMatchPreviewClubData club)
    {
        var stars = new QualityStarGroup();
        stars.SetQuality(club.ClubCA);
        var numbers = new Row(6)
        {
            Children =
            [
                new Label { Text = $"{club.ClubCA:N1}", Style = Lettering.Medium },
                new Label { Text = $"{MathF.Round(club.ClubPercentCA)}%", Style = Lettering.Note },
            ],
        };
        Add(new Explained(Localize("hint_squad_quality"), new Column(8, horizontal: Align.Center) { Children = [stars, numbers] }));
        Add(new FormBadges { Matches = club.MatchHistories });
    }
}
