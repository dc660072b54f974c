using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live;

/// <summary>Runs and wickets of a side, and after how many overs.</summary>
internal sealed class BoardScore : Column
{
    private static readonly TextStyle Large = Lettering.Score with { Size = 54, Color = Ink.White, LineHeight = 0.8f };
    private static readonly TextStyle Small = Lettering.Score with { Size = 42, Color = Ink.Mint, LineHeight = 0.8f };

    private readonly FlipLabel score = new() { SmallestSize = Lettering.Smallest };
    private readonly Label overs = new() { Style = Lettering.Small with { Color = Ink.Mint, Weight = FontWeight.Regular }, SmallestSize = Lettering.Smallest };

    public BoardScore() => Children = [score, overs];

    public void Show(LiveSideScore side, int extras, bool isLarge)
    {
        score.Style = isLarge ? Large : Small;
        score.Turn($"{side.Runs + extras}/{side.WicketsLost}");
        overs.Text = MatchTexts.CountOvers(side.BallsBowled);
    }
}
