using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>What a batsman scored, and how he got out.</summary>
internal sealed class ScoreboardPlayerNode : ScoreboardNode
{
    private readonly Label name;
    private readonly RichLabel status;

    public ScoreboardPlayerNode() : this(new Label { Style = Lettering.Medium with { LineHeight = 0.9f }, SmallestSize = Lettering.Smallest },
        new RichLabel { Style = Lettering.Print, SmallestSize = Lettering.Smallest })
    {
    }

    private ScoreboardPlayerNode(Label name, RichLabel status) : base(72, new Column { Children = [name, status] }) =>
        (this.name, this.status) = (name, status);

    /// <param name="isOver">Who didn't bat won't any more.</param>
    public void SetData(IMatchReportDataProvider match, Guid player, LiveStats.PlayerStats stats, bool isOver)
    {
        name.Text = match.GetNameFromID(player);
        var hasBatted = stats.OutReason.OutEvent != Event.UNDEFIND;
        status.Text = hasBatted ? DismissalTexts.Of(match, stats.OutReason.OutEvent, stats.OutReason.OutMaker, stats.OutReason.Bowler) : Localize(isOver ? "scoreboard_not_bat" : "scoreboard_yet_to_bat");
        Fill = hasBatted && !stats.OutReason.IsOut ? Surface.Selected : Surface.Card;
        if (hasBatted)
            ShowFigures($"{stats.RunsScored}", $"{stats.BallBatted}", $"{stats.Scored4}", $"{stats.Scored6}", $"{stats.StrikeRate:0.0}");
        else ShowFigures("–", "–", "–", "–", "–");
    }
}
