using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training;

/// <summary>Who trains next, and with which drills.</summary>
partial class TrainingManager
{
    private readonly List<Guid> selectedPlayers = [];

    /// <summary>Those who are too tired were left out.</summary>
    private bool skippedTiredPlayers;

    /// <summary>As the squad has them now. A player who has left it isn't among them.</summary>
    public IReadOnlyList<PlayerData> SelectedPlayers => [.. selectedPlayers.Select(Model.SquadData.GetPlayerData).OfType<PlayerData>()];

    /// <summary>Slot by slot; null for a free one.</summary>
    public IReadOnlyList<Drill?> DrillSlots { get; private set; } = new Drill?[TrainingRules.MostDrills];

    public IReadOnlyList<Drill> SelectedDrills => [.. DrillSlots.OfType<Drill>()];

    /// <summary>The drills were drawn.</summary>
    public bool IsQuickTrain { get; private set; }

    public bool CanTrain => SelectedPlayers.Count > 0 && SelectedDrills.Count > 0;

    /// <summary>What speaks against the training that is selected.</summary>
    public TrainingFlaw Flaw => TrainingRules.FindFlaw(SelectedDrills, SelectedPlayers.Count);

    public bool TooTiredToTrain => SelectedPlayers.Any(TrainingRules.IsTired);

    public void SelectPlayers(IEnumerable<PlayerData> players)
    {
        selectedPlayers.Clear();
        selectedPlayers.AddRange(players.Select(static player => player.ID));
        skippedTiredPlayers = false;
    }

    public void RemoveTiredPlayers()
    {
        SelectPlayers(SelectedPlayers.Where(static player => !TrainingRules.IsTired(player)));
        skippedTiredPlayers = true;
    }

    public void SelectDrills(IEnumerable<Drill?> slots)
    {
        DrillSlots = FillSlots(slots);
        IsQuickTrain = false;
    }

    /// <summary>Everybody who is healthy, tired or not, and drills that are drawn.</summary>
    public void SelectForQuickTraining(QuickTrainProgram program)
    {
        SelectPlayers(Model.SquadData.Players.Where(static player => !player.IsPlayerInjured(Now)));
        SelectDrills(program.GetDrillsForQuickTrain(Random.Shared));
        IsQuickTrain = true;
    }

    public void ClearSelection()
    {
        SelectPlayers([]);
        SelectDrills([]);
    }

    private static Drill?[] FillSlots(IEnumerable<Drill?> drills) =>
        [.. drills.Concat(new Drill?[TrainingRules.MostDrills]).Take(TrainingRules.MostDrills)];
}
