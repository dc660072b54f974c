using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>
/// The scorecard of a match that is played or over. The second innings stands below the first; while it is played, it is what one
/// sees first.
/// </summary>
public sealed class ScorecardContentUI : Column
{
    /// <summary>So much of the second innings is in view when the title changes.</summary>
    private const float Glance = 120;

    private readonly ScoreboardInningNode fixedTitle = new();
    private readonly ScrollView scrollrect;
    private readonly Column begun = new();
    private readonly ScorecardInnings?[] innings = new ScorecardInnings?[2];

    /// <summary>Below an innings that has just begun, so that it fills the view.</summary>
    private readonly Element rest = new();

    private IMatchReportDataProvider? match;
    private int titled;

    public ScorecardContentUI()
    {
        Children = [fixedTitle, scrollrect = new ScrollView { Grow = 1, Content = new Column { Children = [begun, rest] } }];
        scrollrect.Scrolled.Add(_ => ShowTitle());
    }

    /// <summary>There is room for the players' quality.</summary>
    public bool HasStars { get; init; }

    /// <param name="inning">The last that has begun, 1 or 2.</param>
    /// <param name="bowler">Who bowls now; empty when the match is over.</param>
    public void Show(IMatchReportDataProvider match, int inning, Guid bowler)
    {
        if (this.match != match) Clear(match);
        var hasBegun = innings[inning - 1] is null && bowler != Guid.Empty;
        for (var i = 0; i < inning; i++)
        {
            innings[i] ??= begun.Add(new ScorecardInnings(match, i + 1, HasStars));
            innings[i]!.Refresh(i + 1 == inning ? bowler : Guid.Empty);
        }
        rest.Height = bowler == Guid.Empty ? 0 : Math.Max(0, scrollrect.ActualSize.Y - innings[inning - 1]!.ActualSize.Y);
        if (hasBegun && inning > 1) scrollrect.Offset = new Vector2(0, innings[0]!.ActualSize.Y);
        ShowTitle();
    }

    private void Clear(IMatchReportDataProvider match)
    {
        (this.match, titled) = (match, 0);
        begun.DestroyChildren();
        Array.Clear(innings);
        scrollrect.VerticalPosition = 1;
    }

    private void ShowTitle()
    {
        if (match is null) return;
        var inning = innings[1] is not null && scrollrect.Offset.Y > innings[0]!.ActualSize.Y - Glance ? 2 : 1;
        if (titled == inning) return;
        titled = inning;
        fixedTitle.SetData(match, inning);
    }
}
