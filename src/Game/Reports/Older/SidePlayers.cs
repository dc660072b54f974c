using Quendrix.Game.Core;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Older;

/// <summary>The eleven of one side of a match, in the order of their places on the field.</summary>
internal sealed class SidePlayers : PlayerTable
{
    public SidePlayers(TeamData side, params IReadOnlyList<TableColumn<PlayerData>> more)
        : base([PlaceIn(side), Players.Table.Columns.Number, Players.Table.Columns.ShortName, .. more])
    {
        Squad = side.Squad;
        Items = [.. side.Squad.LineUpPlayers.OrderBy(player => player.GetPositionSortOrder(side.Squad, DataManager.Instance.Positions))];
    }

    private static TableColumn<PlayerData> PlaceIn(TeamData side) =>
        new(Localize("column_place"), 84, player => player.GetPositionText(side.Squad, DataManager.Instance.Positions))
        {
            Style = Lettering.Note, SortBy = SortButtonType.Position,
        };
}
