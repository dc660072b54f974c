using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>A remark on a team with the number that it goes by, and the other team's.</summary>
internal sealed class FigureRemark : CommentLine
{
    private const float OtherWidth = 104;

    public FigureRemark(ReportComment comment) : base(comment)
    {
        Height = 62;
        if (comment.Figure is not { } figure) return;
        Add(new Label { Text = figure.Tell(), Style = Lettering.Strong with { Size = 22 } });
        Add(new Label { Text = figure.TellOther(), Style = Lettering.Small, SmallestSize = Lettering.Smallest, Width = OtherWidth, TextAlign = Align.End });
    }
}
