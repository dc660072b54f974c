/*
 * Steps through a match at a fixed pace and adds each ball to two tabs, the commentary and the
 * highlights. The constructor makes both contents once, and OnShown starts the Play routine that
 * feeds them. The tabs hand out these same two objects, so the one that isn't open is kept up to
 * date as well.
 */
using Quendrix.Engine.Routines;
using Quendrix.Game.Reports.Highlights;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Live.Older;

/// <summary>Tells a match ball by ball, without a field.</summary>
public sealed class CommentaryPopup : BasePopup
{
    private const float SecondsPerBall = 1;

    private readonly LiveMatch2DController walk;
    private readonly LiveMatchContent commentary;
    private readonly MatchHighlightsContent highlightsContent;
    private readonly List<HilightNodeData> highlights = [];

    public CommentaryPopup(LiveMatchData match)
    {
        walk = new LiveMatch2DController(match);
        commentary = new LiveMatchContent(match);
        highlightsContent = new MatchHighlightsContent(match);
        Frame = new PopupFrame(Localize("commentary"), width: 1300, height: 960)
        {
            Padding = default, Subtitle = Localize(match.matchData.LeagueType.ToString()),
            Body = [new TabPages((Localize("match_cap"), () => commentary), (Localize("highlights"), () => highlightsContent))],
        };
    }

    protected override void OnShown()
    {
        base.OnShown();
        Run(Play());
    }

    private IEnumerator<Wait> Play()
    {
        while (walk.CurrentBall is { } ball)
        {
            // The ball is already held in the loop variable, as CurrentBall is another one after
            // this step. The score is read only after the step, so the order of these lines
            // matters.
            walk.MoveToNextBall();
            commentary.Show(walk.GetScore(), ball);
            highlights.AddRange(HilightNodeData.Of(ball));
            highlightsContent.Show(highlights, followsNewest: true);
            yield return Wait.Seconds(SecondsPerBall);
        }
    }
}
