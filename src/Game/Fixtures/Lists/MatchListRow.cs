using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Fixtures.Lists;

/// <summary>Shows a heading or a match.</summary>
internal sealed class MatchListRow : Column, IListRow<MatchListItem>
{
    public const float HeadingHeight = 52;

    private readonly Label heading = new() { Style = Lettering.Small };
    private readonly Row head;
    private readonly MatchRow match = new();

    public MatchListRow() =>
        Children = [head = new Row(padding: new Insets(34, 0)) { Height = HeadingHeight, Children = [heading] }, match];

    public void Show(MatchListItem item, int index)
    {
        (head.Active, match.Active) = (item.Heading is not null, item.Heading is null);
        if (item.Heading is { } text) heading.Text = text;
        else match.Show(item.Match);
    }
}
