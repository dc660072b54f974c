/*
 * Puts the field and its score board beside a column of buttons, each of which sets off one
 * effect. Two buttons play balls of the match, at full length or in short, and share the walk
 * through PlayBall, so each press uses up one ball whichever of them is pressed. The others work
 * on the field or the board directly and leave the walk where it is.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Live.Field;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using static Quendrix.Game.Live.Field.Signals.LiveMatch2DUmpire;

namespace Quendrix.Game.Live.Older;

/// <summary>The field and its score board, to be tried by hand with the balls of a match.</summary>
public sealed class FieldTestPopup : BasePopup
{
    private readonly LiveMatch2DContent field = new() { Place = Place.Inside(new Insets(6)) };
    private readonly LiveMatchScoreBoard board = new() { Place = Place.Fill };
    private readonly LiveMatch2DController walk;
    /// <summary>
    /// Counts the presses of the sample score button; the remainder by the number of samples
    /// chooses the next one, so after the last comes the first again.
    /// </summary>
    private int samples;
    /// <summary>
    /// Kept here and turned over with each press, as the button has to know which way to fade next.
    /// </summary>
    private bool areBatsmenHidden;

    public FieldTestPopup(LiveMatchData match)
    {
        walk = new LiveMatch2DController(match);
        // The walk's first entry is stepped over before anything is shown, so the first press
        // plays the one after it.
        walk.MoveToNextBall();
        board.Show(walk.GetScore());
        // At most 1760 wide, but on a narrower canvas 40 less than the canvas: 1600 gives 1560.
        Frame = new PopupFrame(Localize("try_field"), width: Math.Min(1760, Engine.Stage.Current.CanvasSize.X - 40), height: 1000)
        {
            Padding = default,
            Body =
            [
                new Row(vertical: Align.Stretch)
                {
                    Grow = 1,
                    Children =
                    [
                        new Panel { Width = 0, Grow = 1, Fill = Surface.DarkFoot, Children = [field, board] },
                        new Column(7, new Insets(24, 20))
                        {
                            Width = 330,
                            Children =
                            [
                                new TextButton(Localize("play_ball"), () => PlayBall(field.Play)),
                                Button("play_in_short", () => PlayBall(ball => field.PlayInShort(ball, speed: 1))),
                                Button("stop_ball", field.Stop), Button("score_board", () => board.Active = !board.Active),
                                Button("other_score", () => board.Show(SampleScores.All[samples++ % SampleScores.All.Length])),
                                Button("test_field", field.ShowTestField), Button("batsmen", TurnBatsmen),
                                Button("shake", field.ShakeBatsmen),
                                .. from signal in Enum.GetValues<SIGNAL>() where signal != SIGNAL.NONE select Button($"signal_{signal}".ToLowerInvariant(),
                                    () => field.ShowSignal(signal)),
                            ],
                        },
                    ],
                },
            ],
        };
    }

    private static TextButton Button(string name, Action press) => new(Localize(name), press) { Weight = ButtonWeight.Outlined };

    private void TurnBatsmen()
    {
        // Uses the state from before the press: at first the batsmen are visible, so isIn is false
        // and they fade out, and only then is the flag turned over.
        field.FadeBatsmen(isIn: areBatsmenHidden);
        areBatsmenHidden = !areBatsmenHidden;
    }

    /// <summary>The next one of the match. One that is on its way is passed over.</summary>
    private void PlayBall(Action<LiveMatch2DAnimationData> play)
    {
        // After the last ball there is no data to play, so further presses do nothing.
        if (walk.IsEnd) return;
        // The data has to be fetched before the walk moves on, and the board is refreshed after it
        // has moved. The board therefore changes as soon as the ball starts, not when it ends.
        play(walk.GetCurrentAnimationData());
        walk.MoveToNextBall();
        board.Show(walk.GetScore());
    }
}
