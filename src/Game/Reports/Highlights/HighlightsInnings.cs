using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Highlights;

/// <summary>The moments of one innings. The list stays at its newest one, unless the player has scrolled up.</summary>
internal sealed class HighlightsInnings : Column
{
    public const float HeadHeight = 64;

    private readonly ListView<HilightNodeData> list;

    /// <param name="inning">1 or 2.</param>
    /// <param name="headButton">Stands in the head too.</param>
    public HighlightsInnings(IMatchReportDataProvider match, int inning, IconButton? headButton = null)
    {
        (Width, Grow) = (0, 1);
        var club = match.GetBattingTeam(inning).Club;
        var head = Add(new Panel
        {
            Fill = Surface.Head, Height = HeadHeight, Flow = new RowFlow { Spacing = 12, Padding = new Insets(16, 0) },
            Children =
            [
                new ClubEmblem(44, club.GetClubInfoData()),
                new Label { Text = club.Name, Style = Lettering.Small, SmallestSize = Lettering.Smallest, Grow = 1 },
            ],
        });
        if (headButton is not null) head.Add(headButton);
        Add(list = new ListView<HilightNodeData> { Grow = 1, RowHeight = ReportHighlightsNode.RowHeight, CreateRow = () => new ReportHighlightsNode(match) });
    }

    public void Show(IReadOnlyList<HilightNodeData> moments, bool followsNewest)
    {
        var isAtEnd = list.VerticalPosition <= 0 || list.Range.Y == 0;
        list.Items = moments;
        if (followsNewest && isAtEnd && moments.Count > 0) list.Show(moments.Count - 1);
    }
}
