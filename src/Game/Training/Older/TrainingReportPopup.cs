using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Training.Choosing;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Older;

/// <summary>A training in one list: the verdict, what it did for the club's bonuses, and player by player what was learnt.</summary>
public sealed class TrainingReportPopup : BasePopup
{
    private readonly TrainingReport training;

    public TrainingReportPopup(TrainingReport training)
    {
        this.training = training;
        Frame = new PopupFrame(Localize("training_report_header"), width: 1400, height: 980)
        {
            Padding = default, Spacing = 0,
            Body = [MakeSummary(), MakeBonuses(), new TrainedPlayers(training)],
            Foot =
            [
                new Gap(),
                training.IsGoodTraining ? new TextButton(Localize("repeat_training"), RepeatTraining) : new TextButton(Localize("select_drills"),
                    ShowSelectDrills),
            ],
        };
    }

    public override void Deactivate()
    {
        base.Deactivate();
        TrainingManager.ShowPlayersStarUp(training);
    }

    private Row MakeSummary() => new(24, new Insets(36, 20))
    {
        Children =
        [
            new Image { Width = 72, Height = 72, SpriteName = training.IsGoodTraining ? "good" : "bad" },
            new Label { Text = training.PickSummary(), Style = Lettering.Heading, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 },
            new Label { Text = Localize("experience_gained", MathF.Round(training.Result.TotalExpGained)), Style = Lettering.Strong },
        ],
    };

    private Row MakeBonuses() => new(36, new Insets(36, 0, 36, 20))
    {
        Children =
        [
            .. from bonus in training.BonusesAfter
               select new DrillNodeGroup(bonus.Key, training.BonusesBefore.GetValueOrDefault(bonus.Key) ?? bonus.Value, bonus.Value) { Width = 0, Grow = 1 },
        ],
    };

    private void RepeatTraining()
    {
        Dismiss();
        IPageMenu.Current!.OpenPage(Page.Training);
    }

    private void ShowSelectDrills()
    {
        Dismiss();
        IPageMenu.Current!.OpenPage(Page.Training, subject: new TrainingSelectDrillsContent());
    }
}
