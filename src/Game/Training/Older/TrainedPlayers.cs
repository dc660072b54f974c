using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Older;

/// <summary>Those who have trained, with what it has brought them. Whoever has learnt most comes first.</summary>
internal sealed class TrainedPlayers : PlayerTable, IShowsModel
{
    private readonly Dictionary<Guid, PlayerResult> results;

    public TrainedPlayers(TrainingReport training) : base(Players.Table.Columns.Place, Players.Table.Columns.Number, Players.Table.Columns.ShortName,
        Players.Table.Columns.Role, Players.Table.Columns.Condition)
    {
        results = training.PlayerGains.ToDictionary(static result => result.PlayerID);
        Columns =
        [
            .. Columns, TableColumn<PlayerData>.Of(Localize("column_performance"), 520, static () => new UINodePerformance(),
                (cell, player) => cell.Set(player, results[player.ID].AttributeGained)) with { SortBy = SortButtonType.Performance },
        ];
        RowClicked = PlayerViewPopup.Open;
        var others = Sorter!;
        Sorter = (players, column, isDescending) =>
        {
            if (column == SortButtonType.Performance) SortByPerformance(players, isDescending);
            else others(players, column, isDescending);
        };
        SortBy(SortButtonType.Performance);
    }

    /// <summary>A player who has left the squad is in the report no longer.</summary>
    public void ShowModel() => Items = [.. results.Keys.Select(UserManager.Instance.SquadData.GetPlayerData).OfType<PlayerData>()];

    private void SortByPerformance(List<PlayerData> players, bool isDescending)
    {
        var sorted = players.OrderByDescending(player => TrainingReport.GetTrainingPerformanceScore(results[player.ID], player))
            .ThenByDescending(static player => player.ShirtNumber).ToList();
        if (isDescending) sorted.Reverse();
        players.Clear();
        players.AddRange(sorted);
    }
}
