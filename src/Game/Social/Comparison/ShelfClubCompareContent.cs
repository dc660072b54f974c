using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Cabinet;
using Quendrix.Model.Club;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Comparison;

/// <summary>What both clubs wear and have won, side by side or, in high windows, one below the other.</summary>
internal sealed class ShelfClubCompareContent : Element
{
    /// <summary>More things side by side would be too small to be told apart.</summary>
    private const int MostThings = 5;

    public ShelfClubCompareContent(ClubCompareData home, ClubCompareData away)
    {
        Flow = new RowsFlow { Spacing = 28, Padding = new Insets(28), Rows = [(480, 2)], HighRows = [(480, 1), (480, 1)] };
        Children = [ShelfOf(home), ShelfOf(away)];
    }

    private static ClubShelf ShelfOf(ClubCompareData club)
    {
        var shelf = new ClubShelf(size: 0.66f) { Width = 0, Grow = 1 };
        shelf.Show(new ShelfContents(ClubName: "", club.ActiveEmblem, club.ActiveJersey)
        {
            Stickers = club.ActiveAchievementSticker, Trophies = ChooseTrophies(club), OrangeCaps = club.OrangeTrophyReward,
            PurpleCaps = club.PurpleTrophyReward,
        });
        return shelf;
    }

    /// <summary>Stickers and caps come first: their managers have chosen them, or won them with others.</summary>
    private static List<Trophy> ChooseTrophies(ClubCompareData club)
    {
        var caps = club is { OrangeTrophyReward: > 0, PurpleTrophyReward: > 0 } ? 2 : 1;
        var stickers = club.ActiveAchievementSticker.Count > 0 ? 3 : 0;
        return
        [
            .. club.Trophies.OrderBy(static trophy => trophy.Kind).ThenBy(static trophy => trophy.Place).DistinctBy(static trophy => trophy.Kind)
                .Take(MostThings - caps - stickers),
        ];
    }
}
