/*
 * Plays timelines of balls on a field seen from above, with buttons to step, repeat and zoom. All
 * ways of choosing a ball lead to ShowBallData, which settles the index, fills in the texts, stops
 * the running routine and starts Play. Play clears the field and lets MatchVisualizer show one
 * window of time after another. The index is the only place in the match that is kept, so stepping
 * back is simply playing another ball from its start.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live.Older;

/// <summary>Shows a match from above, one ball at a time, forwards and backwards.</summary>
public sealed class MatchVisualizerView : BasePopup
{
    /// <summary>
    /// Both the length of a window and the wait after it, so a ball plays at about its own speed.
    /// Changing it changes how smooth the movement is, not how long it takes.
    /// </summary>
    private const float TimeStep = 0.1f;
    private const float FieldHeight = 700;
    private const float Near = 1.8f;

    /// <summary>
    /// The order is that of the facts on the screen, and each kind needs a text under its name with
    /// visual_ before it.
    /// </summary>
    private static readonly VisualizationEvent[] counted =
        [
            VisualizationEvent.WideBall, VisualizationEvent.NoBall, VisualizationEvent.WicketKeeperCatchedBall, VisualizationEvent.FielderCatchAir,
            VisualizationEvent.FielderCatchGround,
        ];

    private readonly LiveMatchFieldArea field = new() { Place = Place.Center(FieldHeight * CricketField.Proportion, FieldHeight) };
    private readonly Label currentBallText = new() { Style = Lettering.Title };
    private readonly Meter ballProgress = new();
    /// <summary>
    /// Made from the kinds in the same order, which is what lets ShowBallData pair the two lists by
    /// position.
    /// </summary>
    private readonly Fact[] counts = [.. counted.Select(static kind => new Fact(Localize($"visual_{kind}".ToLowerInvariant())))];
    private readonly IReadOnlyList<BallVisualizationData> balls;
    private readonly MatchVisualizer visualizer;
    private int currentBallIndex;
    private bool isNear;

    public MatchVisualizerView(LiveMatchData match, IReadOnlyList<BallVisualizationData> balls)
    {
        this.balls = balls;
        visualizer = new MatchVisualizer(match, field);
        Frame = new PopupFrame(Localize("match_from_above"), width: 1400, height: 1000)
        {
            Padding = default,
            Body =
            [
                new Row(28, vertical: Align.Stretch)
                {
                    Grow = 1, Children =
                    [
                        new Panel { Width = 0, Grow = 1, Fill = Surface.DarkFoot, ClipsChildren = true, Children = [field] },
                        new Column(18, new Insets(0, 28, 28, 28)) { Width = 420, Children = [currentBallText, ballProgress, .. counts] },
                    ],
                },
            ],
            Foot =
            [
                new TextButton(Localize("zoom"), SwitchZoom) { Weight = ButtonWeight.Outlined }, new Gap(), Step("previous_ball", -1),
                Step("repeat_ball", 0), new TextButton(Localize("next_ball"), () => ShowBallData(currentBallIndex + 1)),
            ],
        };
    }

    /// <summary>Before the first comes the last, and after the last the first.</summary>
    public void ShowBallData(int index)
    {
        // Without balls there is no index to settle on, so the popup stays empty and its buttons
        // do nothing.
        if (balls.Count == 0) return;
        // With 120 balls, -1 becomes 119 and 120 becomes 0.
        currentBallIndex = index < 0 ? balls.Count - 1 : index >= balls.Count ? 0 : index;
        var ball = balls[currentBallIndex];
        var (inning, over, number) = (ball.Timeline.Inning, ball.Timeline.Over, ball.Timeline.Ball);
        currentBallText.Text = FormattableString.Invariant($"I{inning}.O{over}.B{number} ({MatchVisualizer.GetTotalDuration(ball):0.##}s)");
        foreach (var (kind, count) in counted.Zip(counts)) count.Value = $"{MatchVisualizer.Count(ball, kind)}";
        // The ball before may still be running; without this two routines would move the same
        // players and the same meter.
        StopRoutines();
        Run(Play(ball));
    }

    protected override void OnShown()
    {
        base.OnShown();
        // The first ball starts only now and not in the constructor, as it is here that the popup
        // is on show.
        ShowBallData(currentBallIndex);
    }

    private IEnumerator<Wait> Play(BallVisualizationData ball)
    {
        // Each ball enters its own players, so those of the last one have to go first.
        field.Clear();
        var duration = MatchVisualizer.GetTotalDuration(ball);
        // Includes the window that starts at the very end, since a BallEnd there would otherwise
        // never be shown: 3.4 seconds take 35 steps, 0 to 34. Multiplying a whole number keeps
        // rounding errors from adding up.
        for (var step = 0; step * TimeStep <= duration; step++)
        {
            visualizer.VisualizeBall(ball, step * TimeStep, (step + 1) * TimeStep);
            // The last window reaches past the end, 3.5 / 3.4, so the value is held at 1. With a
            // duration of 0 the quotient is infinite and gives 1 as well.
            ballProgress.Value = Math.Min(1, (step + 1) * TimeStep / duration);
            yield return Wait.Seconds(TimeStep);
        }
    }

    /// <summary>
    /// The index is read when the button is pressed, not when it is made; a step of 0 plays the
    /// same ball again.
    /// </summary>
    private TextButton Step(string name, int by) =>
        new(Localize(name), () => ShowBallData(currentBallIndex + by)) { Weight = ButtonWeight.Outlined };

    private void SwitchZoom()
    {
        isNear = !isNear;
        // At 1.8 the discs on the field get a scale of 0.78 of their own, so on the screen they
        // grow 1.4 times, midway between staying the same and growing with the field.
        field.ZoomField(isNear ? Near : 1, divide: 0.5f);
    }
}
