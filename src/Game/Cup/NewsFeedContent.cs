using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Cup.Prizes;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup;

/// <summary>Which clubs have won big rewards.</summary>
internal sealed class NewsFeedContent : Card
{
    private readonly Column container = new(10, new Insets(16, 14));

    public NewsFeedContent()
    {
        Title = Localize("cup_feed_title");
        Body = [new ScrollView { Grow = 1, Content = container }];
    }

    public void LoadData(List<CupFeedEntry> feed)
    {
        container.DestroyChildren();
        foreach (var entry in feed) container.Add(MakeLine(entry));
        if (feed.Count == 0) container.Add(new EmptyNote(Localize("cup_no_live_feed"), picture: "trophy"));
    }

    private static Panel MakeLine(CupFeedEntry entry)
    {
        var isOwn = entry.ClubID == UserManager.Instance.ClubData!.ID;
        return new Panel
        {
            Fill = isOwn ? Surface.Selected : Surface.Head, Radius = 14, Flow = new RowFlow { Spacing = 14, Padding = new Insets(14, 10) },
            Children =
            [
                new ClubEmblem(64, entry.ClubID, entry.ClubEmblem),
                new Column
                {
                    Width = 0, Grow = 1,
                    Children =
                    [
                        new Label { Text = entry.ClubName, Style = Lettering.Strong, SmallestSize = Lettering.Smallest },
                        new Label { Text = Localize(entry.Multiply == 2 ? "Won BIG REWARD x2" : "Won BIG REWARD"), Style = Lettering.Note, SmallestSize = Lettering.Smallest },
                        new RewardRow(14, Align.Start) { Style = Lettering.Strong, Rewards = CupReward.Of(entry.DailyCupReward, entry.Multiply) },
                    ],
                },
            ],
        };
    }
}
