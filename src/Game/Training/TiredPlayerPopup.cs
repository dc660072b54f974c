using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training;

/// <summary>Some who are to train are too tired. They get some rest before, or the others train without them.</summary>
public sealed class TiredPlayerPopup : BasePopup, IShowsModel
{
    private readonly TrainingPage page;
    private readonly PlayerTable table = new(Columns.Place, Columns.Number, Columns.Name, Columns.Role, Columns.Quality, Columns.Condition)
    {
        Height = 520, RowClicked = PlayerViewPopup.Open,
    };
    private readonly TextButton startTrainingButton;
    private readonly TextButton hireButton;

    public TiredPlayerPopup(TrainingPage page)
    {
        this.page = page;
        Frame = new PopupFrame(Localize("tired_players_title"), width: 1200)
        {
            Padding = new(0),
            Body =
            [
                new Column(padding: new(36, 24))
                {
                    Children = [new Label { Text = Localize("tired_players_text"), Style = Lettering.Body, Wraps = true }],
                },
                table,
            ],
            Foot =
            [
                new Gap(),
                startTrainingButton = new TextButton(Localize("train_without_tired"), TrainWithoutTired) { Weight = ButtonWeight.Outlined },
                hireButton = new TextButton(Localize("rest_and_train"), RecoverPlayers) { Cost = new Amount(UIManager.IconType.Rest) },
            ],
        };
        table.SortBy(SortButtonType.Condition);
    }

    private static TrainingManager Manager => TrainingManager.Instance;

    public void ShowModel()
    {
        table.Items = [.. Manager.SelectedPlayers.Where(TrainingRules.IsTired)];
        hireButton.Cost!.Number = Manager.RestPacksNeededToTrain.Values.Sum();
        startTrainingButton.Interactable = table.Items.Count < Manager.SelectedPlayers.Count;
    }

    private void RecoverPlayers() => Manager.UseRestPacks(Manager.RestPacksNeededToTrain, StartTrain);

    private void TrainWithoutTired()
    {
        Manager.RemoveTiredPlayers();
        StartTrain();
    }

    private void StartTrain()
    {
        Dismiss();
        page.StartTrain();
    }
}
