using Quendrix.Game.Training.Physio;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training;

/// <summary>Some who are to train are too tired. They get some rest before, or the others train without them.</summary>
public sealed class TiredPlayerPopup(TrainingPage page)
    : UnfitPlayersPopup(Treatment.RestToTrain, Localize("tired_players_title"), Localize("rest_and_train"), Localize("train_without_tired"))
{
    private static TrainingManager Manager => TrainingManager.Instance;

    protected override IReadOnlyList<PlayerData> Players => [.. Manager.SelectedPlayers.Where(TrainingRules.IsTired)];

    protected override string Text => Localize("tired_players_text");

    /// <summary>Somebody is left to train.</summary>
    protected override bool IsOtherWayOpen => Players.Count < Manager.SelectedPlayers.Count;

    protected override void GoOn() => page.StartTrain();

    protected override void GoOtherWay()
    {
        Manager.RemoveTiredPlayers();
        page.StartTrain();
    }
}
