using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Reports.Older;

internal sealed class SupporterReportNode : Panel
{
    public SupporterReportNode(Supporter supporter, params IReadOnlyList<Element> more)
    {
        (Fill, Radius, Height) = (Surface.Head, 18, 84);
        Flow = new RowFlow { Spacing = 16, Padding = new Insets(20, 0) };
        Children =
        [
            new Column
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label { Text = supporter.Name, Style = Lettering.Medium, SmallestSize = Lettering.Smallest },
                    new Label { Text = Localize(supporter.IsManager ? "manager" : "fans"), Style = Lettering.Print },
                ],
            },
            new Label { Text = $"{supporter.Percent}%", Style = Lettering.Strong }, .. more,
        ];
    }
}
