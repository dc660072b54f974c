using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Rankings;

/// <summary>The first three of a ranking, with the list of the others beside them. Where it is higher than wide, the list stands below.</summary>
internal sealed class Podium : Element, IEachFrame
{
    private const float StepHeight = 310;
    private const float StageShare = 1.2f;

    /// <summary>For what can be chosen there.</summary>
    private const float RoomAbove = 100;

    /// <summary>The winner stands in the middle.</summary>
    private static readonly int[] FromLeft = [2, 1, 3];

    private readonly Dictionary<int, PodiumStep> steps = FromLeft.ToDictionary(static place => place, static place => new PodiumStep(place, StepHeight));
    private readonly Panel stage;
    private readonly Element list;
    private bool? wasHigh;

    /// <param name="below">What stands before the steps.</param>
    public Podium(Element list, params Element[] below)
    {
        this.list = list;
        stage = new Panel
        {
            Fill = Surface.Banner, Flow = new ColumnFlow { Padding = new Insets(28, RoomAbove, 28, 28) },
            Children =
            [
                new PodiumLight(), new Gap(),
                new Row(0, new Insets(20, 0), vertical: Align.End) { Children = [.. FromLeft.Select(place => steps[place])] }, .. below,
            ],
        };
        Place = Place.Fill;
        Children = [stage, list];
    }

    public required bool CountsTrophies
    {
        init
        {
            foreach (var step in steps.Values) step.CountsTrophies = value;
        }
    }

    /// <returns>How many of them stand there. Early in the day nobody has won anything.</returns>
    public int Show(IReadOnlyList<RankingRow> rows)
    {
        var count = rows.Take(steps.Count).Count(static row => row.Score > 0);
        foreach (var (place, step) in steps) step.Row = place <= count ? rows[place - 1] : null;
        return count;
    }

    public void EachFrame(float seconds)
    {
        var isHigh = ActualSize.Y > ActualSize.X;
        if (isHigh == wasHigh) return;
        wasHigh = isHigh;
        Flow = isHigh ? new ColumnFlow() : new RowFlow { Vertical = Align.Stretch };
        (stage.Width, stage.Grow) = isHigh ? (float.NaN, 0f) : (0, StageShare);
        (list.Width, list.Grow) = (isHigh ? float.NaN : 0, 1);
    }
}
