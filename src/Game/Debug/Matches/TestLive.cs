using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Live.Field;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;

namespace Quendrix.Game.Debug.Matches;

/// <summary>Any ball at a press: what it comes to, and how many runs are taken. Pressed again it flies another way.</summary>
internal sealed class TestLive : BasePopup
{
    private const int MostRuns = 3;
    private const float QuickSpeed = 3;

    private readonly LiveMatch2DContent field = new() { Place = Place.Inside(new Insets(20)) };
    private readonly Segments runs = new(Enumerable.Range(0, MostRuns + 1).Select(static count => $"{count}"));
    private readonly CheckBox isQuick = new("In short");
    private readonly LiveMatchData match;

    public TestLive(LiveMatchData match)
    {
        this.match = match;
        runs.Chosen = 1;
        Frame = Bench.Of("Single balls", new Panel { Fill = Surface.DarkFoot, Children = [field] },
        [
            .. TestLiveMatch2D.Outcomes.Select(outcome => new TextButton(NameOf(outcome), () => Play(outcome)) { Weight = ButtonWeight.Outlined }),
            new Field("Runs of those who can run", runs), isQuick,
        ]);
    }

    protected override void OnShown()
    {
        base.OnShown();
        Play(TestLiveMatch2D.Outcomes[0]);
    }

    private static string NameOf(MatchRecordEvent.Event outcome) => $"{outcome}".Replace('_', ' ').ToLowerInvariant();

    private void Play(MatchRecordEvent.Event outcome)
    {
        field.Stop();
        var ball = TestLiveMatch2D.GetAnimationData(match, outcome, runs.Chosen, Random.Shared);
        if (isQuick.IsOn) field.PlayInShort(ball, QuickSpeed);
        else field.Play(ball);
    }
}
