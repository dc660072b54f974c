using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Menu;

/// <summary>All that the pages say about themselves, to be looked up in one place.</summary>
internal sealed class ManualPopup : BasePopup
{
    private readonly RichLabel text = new() { Style = Lettering.Body, Wraps = true };
    private readonly Label title = new() { Style = Lettering.Title, Wraps = true };
    private readonly ScrollView scroll;
    private readonly Dictionary<string, TextButton> topics;

    /// <param name="page">What it opens at, if there is something to say about it.</param>
    public ManualPopup(string? page)
    {
        topics = PageRules.All.Where(static rule => !rule.IsHidden && InfoPopup.Has(rule.Key)).ToDictionary(static rule => rule.Key, MakeTopic);
        scroll = new ScrollView { Grow = 1, Content = new Column(16, new Insets(36, 28)) { Children = [title, text] } };
        Frame = new PopupFrame(Localize("manual"), width: 1360)
        {
            Highest = 860, Padding = default,
            Body =
            [
                new Row(vertical: Align.Stretch)
                {
                    Grow = 1,
                    Children = [new ScrollView { Width = 380, Content = new Column(12, new Insets(28, 28, 12, 28)) { Children = [.. topics.Values] } }, scroll],
                },
            ],
        };
        Read(page is not null && topics.ContainsKey(page) ? page : topics.Keys.First());
    }

    private TextButton MakeTopic(PageRule rule) => new(Localize(rule.Key), () => Read(rule.Key)) { Name = $"about_{rule.Key}" };

    private void Read(string page)
    {
        foreach (var (key, button) in topics) button.Weight = key == page ? ButtonWeight.Main : ButtonWeight.Outlined;
        title.Text = Localize($"info_{page}_title");
        text.Text = TextPopup.Format(Localize($"info_{page}_content"));
        scroll.VerticalPosition = 1;
    }
}
