using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Older;

/// <summary>The report of a training as a part of the training page, with all players in one list.</summary>
public sealed class TrainingReportContent : TrainingSubPage
{
    private readonly TrainingReport training;

    public TrainingReportContent(TrainingReport training) : base(Localize("training_report_header"), Transition.FADE)
    {
        this.training = training;
        var quality = DataManager.Instance.Quality.GetCAPercentValue(UserManager.Instance.SquadData.AverageCAForAllPlayers);
        Add(new Card
        {
            Place = Place.Inside(BaseContentCanvas.Room), Title = Localize("training_well_done"),
            Note = FormattableString.Invariant($"{Localize("average_quality")}: {quality:##.0}%"),
            Body =
            [
                new Row(24, new Insets(28, 20))
                {
                    Children =
                    [
                        new Label { Text = training.PickSummary(), Style = Lettering.Strong, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 },
                        new DoubledMark(56) { Active = training.IsDoubled },
                        new Label { Text = Localize("experience_gained", MathF.Round(training.Result.TotalExpGained)), Style = Lettering.Strong },
                    ],
                },
                new TrainedPlayers(training),
            ],
            Foot = [new Gap(), new TextButton(Localize("repeat_training"), GoBack)],
        });
    }

    protected override void GoBack()
    {
        base.GoBack();
        TrainingManager.ShowPlayersStarUp(training);
    }
}
