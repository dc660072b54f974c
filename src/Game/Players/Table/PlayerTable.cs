using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Nations;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Players.Table;

/// <summary>
/// Players in rows, sorted by any of their columns: <c>new PlayerTable(Columns.Name, Columns.Role, Columns.Condition)</c>.
/// </summary>
public class PlayerTable : Table<PlayerData>
{
    private const int ConditionNeededToTrain = 30;

    public PlayerTable(params IReadOnlyList<TableColumn<PlayerData>> columns) : base(columns) =>
        Sorter = (players, column, isDescending) => NewOrder(Squad).SortUserPlayers(players, column, isDescending);

    /// <summary>Tells where the players stand, if it isn't the squad that is being edited: for those of other clubs.</summary>
    public SquadData? Squad { get; set; }

    /// <summary>What a list has that sorts by more than the players' own records.</summary>
    /// <param name="squad">Null: the one that is being edited.</param>
    public static PlayerOrder NewOrder(SquadData? squad = null)
    {
        var (data, manager) = (DataManager.Instance, UserManager.Instance.CurrentSquadManager);
        return new PlayerOrder
        {
            Squad = squad ?? manager.SquadData, WorkingCopy = squad ?? manager.ManipulateSquadData, Positions = data.Positions,
            Specialities = data.SpecialityData, ServerTime = data.ServerTime, ConditionNeededToTrain = ConditionNeededToTrain,
            NationName = NationUtil.FindNation, ClubName = UserManager.Instance.GetAllianceOriginalClubName,
        };
    }
}
