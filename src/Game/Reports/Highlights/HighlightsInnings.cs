using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Highlights;

/// <summary>The moments of one innings. While it is played, the list stays at the newest one; who has scrolled up is led back there.</summary>
internal sealed class HighlightsInnings : Column
{
    public const float HeadHeight = 64;

    /// <summary>So long a list stays where the player has left it.</summary>
    private const float SecondsToRead = 5;

    private readonly ListView<HilightNodeData> list;
    private bool followsNewest;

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
                new Label
                {
                    Text = club.Name, Style = Lettering.Small with { LineHeight = 0.9f }, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
                    Width = 0, Grow = 1,
                },
            ],
        });
        if (headButton is not null) head.Add(headButton);
        Add(list = new ListView<HilightNodeData> { Grow = 1, RowHeight = ReportHighlightsNode.RowHeight, CreateRow = () => new ReportHighlightsNode(match) });
        list.Scrolled.Add(_ => After(SecondsToRead, ReturnToNewest, nameof(ReturnToNewest)));
    }

    public void Show(IReadOnlyList<HilightNodeData> moments, bool followsNewest)
    {
        this.followsNewest = followsNewest;
        var isAtEnd = list.VerticalPosition <= 0 || list.Range.Y == 0;
        list.Items = moments;
        if (followsNewest && isAtEnd && moments.Count > 0) list.Show(moments.Count - 1);
    }

    private void ReturnToNewest()
    {
        var start = list.VerticalPosition;
        if (followsNewest && start > 0 && list.Range.Y > 0) list.Animate(start, progress => list.VerticalPosition = start * (1 - progress));
    }
}
