using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup;

/// <summary>Which clubs have won big rewards.</summary>
internal sealed class NewsFeedContent : Card
{
    private readonly Column container = new(10, new Insets(16, 14));
    private List<(Guid, DateTime)>? shown;

    public NewsFeedContent()
    {
        Title = Localize("cup_feed_title");
        Body = [new ScrollView { Grow = 1, Content = container }];
    }

    /// <summary>Whoever reads on in the list keeps his place while nothing is new.</summary>
    public void LoadData(List<CupFeedEntry> feed)
    {
        var entries = feed.ConvertAll(static entry => (entry.ClubID, entry.DateTime));
        if (shown is not null && shown.SequenceEqual(entries)) return;
        shown = entries;
        container.DestroyChildren();
        foreach (var entry in feed) container.Add(new NewsFeedNode(entry));
        if (feed.Count == 0) container.Add(new EmptyNote(Localize("cup_no_live_feed"), picture: "trophy"));
    }
}
