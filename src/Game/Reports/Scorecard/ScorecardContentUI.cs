using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>The scorecard of a match that is played or over. A second innings stands below the first, and is shown when it begins.</summary>
public sealed class ScorecardContentUI : ScrollView
{
    private readonly ScorecardInnings?[] innings = new ScorecardInnings?[2];
    private IMatchReportDataProvider? match;

    public ScorecardContentUI()
    {
        Grow = 1;
        Content = new Column();
    }

    /// <param name="inning">The last that has begun, 1 or 2.</param>
    /// <param name="bowler">Who bowls now; empty when the match is over.</param>
    public void Show(IMatchReportDataProvider match, int inning, Guid bowler)
    {
        if (this.match != match) Clear();
        this.match = match;
        for (var i = 0; i < inning; i++)
        {
            if (innings[i] is null)
            {
                innings[i] = Content.Add(new ScorecardInnings(match, i + 1));
                if (i > 0) Offset = new Vector2(0, innings[i - 1]!.ActualSize.Y);
            }
            innings[i]!.Refresh(i + 1 == inning ? bowler : Guid.Empty);
        }
    }

    private void Clear()
    {
        Content.DestroyChildren();
        Array.Clear(innings);
        VerticalPosition = 1;
    }
}
