using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Main;

/// <summary>Asks only how hard the training is to be.</summary>
internal sealed class QuickTrainingPopup : BasePopup
{
    private readonly TrainingPage page;

    public QuickTrainingPopup(TrainingPage page)
    {
        this.page = page;
        Frame = new PopupFrame(Localize("training_quick_training"), width: 1180)
        {
            Body =
            [
                new Row(24, vertical: Align.Stretch)
                {
                    Height = 440,
                    Children =
                    [
                        MakeChoice(QuickTrainProgram.Light, "light"), MakeChoice(QuickTrainProgram.Medium, "medium"),
                        MakeChoice(QuickTrainProgram.Hard, "heavy"),
                    ],
                },
            ],
        };
    }

    private Button MakeChoice(QuickTrainProgram program, string key)
    {
        var button = new Button
        {
            Name = program.Name, Width = 0, Grow = 1, Look = ButtonWeight.Outlined.Look,
            Flow = new ColumnFlow { Spacing = 14, Padding = new Insets(20, 28), Horizontal = Align.Center },
            Children =
            [
                new Image { Width = 130, Height = 130, SpriteName = $"quick_{program.Name.ToLowerInvariant()}" },
                new Label { Text = Localize($"training_{key}"), Style = Lettering.Title with { Color = Ink.Green } },
                new Label { Text = Localize($"training_{key}_text"), Style = Lettering.Body, Wraps = true, TextAlign = Align.Center },
                new Gap(),
                new Label { Text = Localize("condition_cost_most", program.HighestCost), Style = Lettering.Note },
            ],
        };
        if (page.IsDoubled) button.Add(new DoubledMark { InFlow = false, Place = Place.TopRight(16, 16, float.NaN, 44) });
        button.Clicked.Add(() => Train(program));
        return button;
    }

    private void Train(QuickTrainProgram program)
    {
        Dismiss();
        page.DoQuickTrain(program);
    }
}
