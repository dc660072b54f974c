using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live;

/// <summary>Runs and wickets of a side, and after how many overs.</summary>
internal sealed class BoardScore : Column
{
    private readonly FlipLabel score;
    private readonly Label overs = new() { Style = Lettering.Small with { Color = Ink.Mint, Weight = FontWeight.Regular }, SmallestSize = Lettering.Smallest };

    public BoardScore(TextStyle style)
    {
        score = Add(new FlipLabel { Style = style with { LineHeight = 0.8f }, SmallestSize = Lettering.Smallest });
        Add(overs);
    }

    public void Show(LiveSideScore side, int extras = 0)
    {
        score.Turn($"{side.Runs + extras}/{side.WicketsLost}");
        overs.Text = MatchTexts.CountOvers(side.BallsBowled);
    }
}
