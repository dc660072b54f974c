using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup;

/// <summary>A club, and the big reward that it has won.</summary>
internal sealed class NewsFeedNode : Panel
{
    public NewsFeedNode(CupFeedEntry entry)
    {
        var message = Localize(entry.Multiply == 2 ? "Won BIG REWARD x2" : "Won BIG REWARD");
        Fill = entry.ClubID == UserManager.Instance.ClubData!.ID ? Surface.Selected : Surface.Head;
        Radius = 14;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(14, 10) };
        Children =
        [
            new ClubEmblem(64, entry.ClubID, entry.ClubEmblem),
            new Column
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label { Text = entry.ClubName, Style = Lettering.Strong, SmallestSize = Lettering.Smallest },
                    new Label { Text = message, Style = Lettering.Note, SmallestSize = Lettering.Smallest },
                    new RewardRow(14, Align.Start) { Style = Lettering.Strong, Goods = entry.DailyCupReward.Goods * entry.Multiply },
                ],
            },
        ];
    }
}
