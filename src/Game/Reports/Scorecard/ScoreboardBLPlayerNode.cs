using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>What a bowler gave away and took.</summary>
internal sealed class ScoreboardBLPlayerNode : ScoreboardNode
{
    private readonly Label name;

    public ScoreboardBLPlayerNode() : this(new Label { Style = Lettering.Medium, SmallestSize = Lettering.Smallest })
    {
    }

    private ScoreboardBLPlayerNode(Label name) : base(60, name) => this.name = name;

    public void SetData(IMatchReportDataProvider match, Guid player, LiveStats.PlayerStats stats, bool isBowling)
    {
        name.Text = match.GetNameFromID(player);
        Fill = isBowling ? Surface.Selected : Surface.Card;
        ShowFigures(MatchTexts.Overs(stats.BallBowled), $"{stats.Maiden}", $"{stats.RunsLost + stats.ExtraLost}", $"{stats.WicketsTaken}",
            $"{stats.Economy:0.00}");
    }
}
