using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Cabinet;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Comparison;

/// <summary>What both clubs wear and have won.</summary>
internal sealed class ShelfClubCompareContent : Row
{
    public ShelfClubCompareContent(ClubCompareData home, ClubCompareData away) : base(28, new Insets(28), vertical: Align.Stretch) =>
        Children = [ShelfOf(home), ShelfOf(away)];

    private static ClubShelf ShelfOf(ClubCompareData club)
    {
        var shelf = new ClubShelf(size: 0.66f) { Width = 0, Grow = 1 };
        shelf.Show(new ShelfContents(ClubName: "", club.ActiveEmblem, club.ActiveJersey)
        {
            Stickers = club.ActiveAchievementSticker, Trophies = club.Trophies, OrangeCaps = club.OrangeTrophyReward, PurpleCaps = club.PurpleTrophyReward,
        });
        return shelf;
    }
}
