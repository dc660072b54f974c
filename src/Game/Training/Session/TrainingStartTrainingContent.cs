using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Training.Report;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Session;

/// <summary>Plays a training drill by drill, and then opens its report. A press anywhere goes there at once.</summary>
public sealed class TrainingStartTrainingContent : TrainingSubPage
{
    private const float SecondsAtEnd = 2;

    private readonly TrainingReport training;
    private readonly TrainingAnimController trainingAnimController;
    private readonly Meter stopWatchBar = new(26) { Grow = 1 };
    private bool isSkip;

    public TrainingStartTrainingContent(TrainingReport training) : base(Localize("training_in_progress"), Transition.FADE)
    {
        this.training = training;
        trainingAnimController = new TrainingAnimController(training) { Place = Place.Inside(BaseContentCanvas.Room with { Bottom = 150 }) };
        Children =
        [
            new SkipArea(Skip),
            trainingAnimController,
            new Column(10, horizontal: Align.Center)
            {
                Place = Place.Bottom(float.NaN, 420, 40), IgnoresPointer = true,
                Children =
                [
                    new Row(20)
                    {
                        Width = 900,
                        Children =
                        [
                            new Image { Width = 72, Height = 72, SpriteName = "stopwatch" },
                            stopWatchBar,
                            new DoubledMark(52) { Active = training.IsDoubled },
                        ],
                    },
                    new Label { Text = Localize("press_to_skip"), Style = Lettering.Note with { Color = Ink.Mint } },
                ],
            },
        ];
        if (training.IsDoubled) stopWatchBar.BarFill = Ink.Star;
    }

    protected override void OnShown()
    {
        base.OnShown();
        var sounds = SoundManager.Instance;
        sounds.Stop("bgm");
        sounds.Play("bgm_live");
        sounds.StartIntervalPlay("training_batting", 3, 7);
        IPageMenu.Current!.DisableMenu = true;
    }

    protected override void OnStarted()
    {
        var seconds = trainingAnimController.PlayAnimation();
        stopWatchBar.Animate(seconds, progress => stopWatchBar.Value = progress, EaseType.linear);
        Run(WaitAndClose(seconds));
    }

    protected override void OnHidden()
    {
        if (Stage!.Kept.First<SoundManager>() is { } sounds)
        {
            sounds.Stop("bgm_live");
            sounds.Play("bgm");
            sounds.StopIntervalPlay("training_batting");
        }
        if (IPageMenu.Current is { } menu) menu.DisableMenu = false;
        base.OnHidden();
    }

    protected override void GoBack() => Skip();

    private IEnumerator<Wait> WaitAndClose(float seconds)
    {
        yield return Wait.Seconds(seconds + SecondsAtEnd);
        ShowTrainingReport();
    }

    private void Skip()
    {
        if (isSkip) return;
        trainingAnimController.CompleteTweens();
        SoundManager.Instance.Play("training_whistle_short");
        ShowTrainingReport();
    }

    private void ShowTrainingReport()
    {
        if (isSkip) return;
        isSkip = true;
        Page.Show(new TrainingReportContentNew(training), Transition.FADE);
    }

    /// <summary>All of the page but the top bar, which would lead players out of the tutorial. Keys skip, too.</summary>
    private sealed class SkipArea : Element, IClickHandler, IKeyHandler
    {
        private readonly Action skip;

        public SkipArea(Action skip)
        {
            this.skip = skip;
            (Name, Place, CatchesPointer) = ("skip", Place.Inside(new Insets(0, BaseContentCanvas.Room.Top, 0, 0)), true);
        }

        public void Clicked(PointerEvent pointer) => skip();

        public bool KeyPressed(KeyPress press)
        {
            var isMeant = press.Key is Key.Enter or Key.Space or Key.Escape;
            if (isMeant) skip();
            return isMeant;
        }

        protected override void OnStarted() => Stage!.Keyboard.Focus(this);
    }
}
