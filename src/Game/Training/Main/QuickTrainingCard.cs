using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Main;

/// <summary>The short way: a training for everybody, in two presses. A video makes one training a day twice as good.</summary>
internal sealed class QuickTrainingCard : Panel, IShowsModel
{
    private readonly Switch adsToggle = new();
    private readonly Row ads;

    public QuickTrainingCard()
    {
        Fill = Surface.Banner;
        Radius = 24;
        Shadow = Surface.CardShadow;
        Flow = new ColumnFlow { Spacing = 26, Padding = new Insets(36, 32) };
        Children =
        [
            new Row(28)
            {
                Grow = 1,
                Children =
                [
                    new Image { Width = 150, Height = 150, SpriteName = "training" },
                    new Column(12, horizontal: Align.Start)
                    {
                        Grow = 1,
                        Children =
                        [
                            new Label { Text = Localize("training_quick_training"), Style = Lettering.Banner with { LineHeight = 1 }, SmallestSize = 30 },
                            new Label { Text = Localize("training_greeting"), Style = Lettering.Body with { Color = Ink.Mint }, Wraps = true },
                            new TextButton(Localize("choose_intensity"), Open) { Weight = ButtonWeight.Gold },
                        ],
                    },
                ],
            },
            ads = new Row(20)
            {
                Children =
                [
                    adsToggle,
                    new Label { Text = Localize("double_training_efficiency"), Style = Lettering.Note with { Color = Ink.Mint }, Wraps = true, Grow = 1 },
                    new DoubledMark(),
                ],
            },
        ];
        adsToggle.Changed.Add(isOn => Page.IsDoubled = isOn);
    }

    private TrainingPage Page => Nearest<TrainingPage>()!;

    public void ShowModel()
    {
        ads.Active = TrainingBoost.IsAvailable && TutorialManager.Instance.IsTutorialCompleted;
        adsToggle.SetSilently(Page.IsDoubled);
    }

    private void Open() => UIManager.inst!.Show(new QuickTrainingPopup(Page));
}
