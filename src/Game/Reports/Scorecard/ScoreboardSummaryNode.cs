using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>What an innings adds up to.</summary>
internal sealed class ScoreboardSummaryNode : Panel
{
    private readonly Label extras = new() { Style = Lettering.Note, SmallestSize = Lettering.Smallest };
    private readonly Label overs = new() { Style = Lettering.Note, SmallestSize = Lettering.Smallest };
    private readonly Label score = new() { Style = Lettering.Heading };

    public ScoreboardSummaryNode()
    {
        Height = 64;
        Fill = Surface.Foot;
        Flow = new RowFlow { Spacing = 28, Padding = new Insets(24, 0) };
        Children = [extras, overs, new Gap(), score];
    }

    public void SetData(LiveStats.TeamStats stats)
    {
        extras.Text = Localize("extras_count", stats.Extras);
        overs.Text = MatchTexts.CountOvers(stats.playTime.BallsBowled);
        score.Text = $"{stats.Runs}/{stats.WicketsLost}";
    }
}
