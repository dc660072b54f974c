using System.Globalization;
using Quendrix.Game.Net;
using Quendrix.Game.Players;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training;

/// <summary>Trainings are run by the server. What they have brought is kept here until the next one.</summary>
partial class TrainingManager
{
    /// <summary>Null before the first.</summary>
    public TrainingReport? LastTraining { get; private set; }

    /// <summary>The club's bonuses, in the order in which they are shown; empty while nobody has asked.</summary>
    public OrderedDictionary<string, TrainingBonusLevelData> TrainingBonuses { get; private set; } = [];

    public void GetTrainingBonus() =>
        Server.GetTrainingBonus(Model.SquadData.ID).Quietly().Then(reply => TrainingBonuses = reply.TrainingBonus);

    /// <summary>Whoever has got a star is celebrated, one after the other.</summary>
    public static void ShowPlayersStarUp(TrainingReport training)
    {
        foreach (var player in training.PlayerGains.Where(static player => player.StarUp)
            .Select(static player => Model.SquadData.GetPlayerData(player.PlayerID)))
            if (player is not null) UIManager.inst!.Show(new PlayerUpgradePopup(player));
    }

    /// <summary>Trains with what is selected. When something speaks against it, the manager is told.</summary>
    /// <param name="isDoubled">He has watched a video for it.</param>
    /// <param name="done">Told what it has brought.</param>
    public void Train(bool isDoubled, Action<TrainingReport> done)
    {
        var (players, drills) = (SelectedPlayers, SelectedDrills);
        IsBusy = true;
        GetTrainingBonus();
        Server.TrainPlayers(players.Select(static player => player.ID), drills.Select(static drill => drill.Name), isDoubled)
            .WithLoader()
            .Always(() => IsBusy = false)
            .Otherwise(error =>
            {
                ServerError.Tell(error);
                // The server knows something of the squad that the game doesn't.
                Server.GetSquadData(Model.SquadData.ID).Quietly();
            })
            .Then(reply =>
            {
                Model.SquadManager.Take(reply.TrainingResult.Squad);
                LastTraining = new TrainingReport(reply.TrainingResult, isDoubled, TrainingBonuses, reply.TrainingBonus);
                TrainingBonuses = reply.TrainingBonus;
                // A club to practise in has done its drills before anybody drew some.
                if (IsQuickTrain) DrillSlots = FillSlots(LastTraining.Drills);
                Report(LastTraining);
                done(LastTraining);
            });
    }

    private void Report(TrainingReport training) => AnalyticManager.Instance.Report(AnalyticEventID.Start_Training,
        ("playersCount", training.PlayerGains.Count), ("drillsSelected", string.Join(',', training.Drills.Select(static drill => drill.Name))),
        ("drillsCND", Write(training.Drills.Select(static drill => drill.Cost))), ("totalCND", training.ConditionUsed),
        ("tbonusExp", Write(training.BonusesAfter.Keys.Select(name => (float)training.BonusGains.GetValueOrDefault(name)))),
        ("isQuickTrain", IsQuickTrain), ("skipTiredPlayer", skippedTiredPlayers));

    private static string Write(IEnumerable<float> numbers) =>
        string.Join(',', numbers.Select(static number => number.ToString("0.00", CultureInfo.InvariantCulture)));
}
