using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Comparison;

/// <summary>What both clubs wear and have won.</summary>
internal sealed class ShelfClubCompareContent : Row
{
    public ShelfClubCompareContent(ClubCompareData home, ClubCompareData away) : base(28, new Insets(40, 28), vertical: Align.Stretch)
    {
        Children = [ShelfOf(home), ShelfOf(away)];
    }

    private static Panel ShelfOf(ClubCompareData club) => new()
    {
        Fill = Surface.Head, Radius = 20, Width = 0, Grow = 1, Flow = new ColumnFlow { Spacing = 24, Padding = new Insets(28), Horizontal = Align.Center, Vertical = Align.Center },
        Children =
        [
            new Label { Text = club.ClubName, Style = Lettering.Heading, SmallestSize = Lettering.Smallest },
            new Row(40)
            {
                Children =
                [
                    new EmblemImage { Emblem = club.ActiveEmblem, Width = 190, Height = 190 },
                    new JerseyImage { Jersey = club.ActiveJersey, Width = 230, Height = 230 },
                ],
            },
            new Row(40)
            {
                Children = [new Fact(Localize("trophies_orange"), $"{club.OrangeTrophyReward}"), new Fact(Localize("trophies_purple"), $"{club.PurpleTrophyReward}")],
            },
        ],
    };
}
