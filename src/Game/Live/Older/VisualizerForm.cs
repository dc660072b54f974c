/*
 * Opens the view from above with the positions written in the record, or with sketched ones when
 * the record has none at all.
 */
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live.Older;

internal sealed class VisualizerForm : OlderLiveForm
{
    public override string Name => "Live match: from above";

    protected override BasePopup Make(MatchToWatch match, LiveMatchReply reply)
    {
        var written = reply.MatchResultData.BallVisualizationData;
        // All or nothing: a single written ball is enough for no sketches to be made.
        return new MatchVisualizerView(match.Match, written.Count > 0 ? written : [.. Sketch(match.Match)]);
    }

    private static IEnumerable<BallVisualizationData> Sketch(LiveMatchData match)
    {
        // Walks the whole match once and leaves out entries with ball number 0.
        for (var walk = new LiveMatch2DController(match); !walk.IsEnd; walk.MoveToNextBall())
            if (walk.CurrentBall!.Timeline.Ball > 0) yield return BallSketch.Of(walk.GetCurrentAnimationData());
    }
}
