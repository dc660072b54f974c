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
    /// <summary>Above the name and below how he got out, which may take two lines.</summary>
    private const float Margin = 5;

    /// <summary>A player who has nothing to show yet takes less room, so that all eleven are in sight.</summary>
    private const float LowHeight = 42;

    private readonly Label name;
    private readonly RichLabel status;
    private readonly Element person;

    public ScoreboardPlayerNode() : this(new Label { Style = Lettering.Medium with { LineHeight = 0.9f }, SmallestSize = Lettering.Smallest },
        new RichLabel { Style = Lettering.Print with { LineHeight = 0.9f }, Wraps = true, MaxLines = 2 })
    {
    }

    private ScoreboardPlayerNode(Label name, RichLabel status) : this(name, status, new Element { Children = [name, status] })
    {
    }

    private ScoreboardPlayerNode(Label name, RichLabel status, Element person) : base(LowHeight, person) =>
        (this.name, this.status, this.person) = (name, status, person);

    /// <param name="isOver">A player who didn't bat won't any more.</param>
    public void SetData(IMatchReportDataProvider match, Guid player, LiveStats.PlayerStats stats, bool isOver)
    {
        name.Text = match.GetNameFromID(player);
        var hasBatted = stats.OutReason.OutEvent != Event.UNDEFIND;
        Height = hasBatted ? float.NaN : LowHeight;
        HasFigures = hasBatted;
        person.Flow = hasBatted ? new ColumnFlow { Padding = new Insets(0, Margin) } : new RowFlow { Spacing = 12 };
        status.Text = hasBatted ? DismissalTexts.Of(match, stats.OutReason.OutEvent, stats.OutReason.OutMaker, stats.OutReason.Bowler)
            : Localize(isOver ? "scoreboard_not_bat" : "scoreboard_yet_to_bat");
        Fill = hasBatted && !stats.OutReason.IsOut ? Surface.Selected : Surface.Card;
        if (hasBatted)
            ShowFigures($"{stats.RunsScored}", $"{stats.BallBatted}", $"{stats.Scored4}", $"{stats.Scored6}", $"{stats.StrikeRate:0.0}");
        else ShowFigures("–", "–", "–", "–", "–");
    }
}
