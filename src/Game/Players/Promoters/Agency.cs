using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Promoters;

/// <summary>Promoters make players famous. The manager drags those whom he chooses into their slots.</summary>
[Page(Page.Agency)]
public sealed class Agency : BaseContentCanvas, IShowsModel
{
    private readonly PlayerTable table;
    private readonly PromotePlayerTable promotePlayerTable;

    public Agency()
    {
        HighestHeight = float.PositiveInfinity;
        table = new PlayerTable(Spare(Columns.Place), Spare(Columns.Number), Columns.Name, Columns.Age, Columns.Role, Columns.Quality, Columns.Fame)
        {
            RowClicked = PlayerViewPopup.Open,
            SpotOf = player => CanPlayerBePromoted(player) ? new PromoteSpot(player.ID) : null,
        };
        promotePlayerTable = new PromotePlayerTable(table.Refresh) { Width = 540, Grow = 0.08f };
        table.IsMarked = player => promotePlayerTable.Holds(player.ID);
        table.IsShaded = PromotePlayerTable.HasMostFame;
        table.SortBy(SortButtonType.PlayerFame);
        Add(new CarryArea<PromoteSpot>
        {
            Place = Place.Inside(Room), Flow = new RowsFlow { Spacing = 28, Rows = [(912, 2)], HighRows = [(1200, 1), (700, 1)] },
            Refusal = promotePlayerTable.WhyNot,
            Carried = promotePlayerTable.Carry,
            Picture = static spot => new ShirtTemplate(UserManager.Instance.SquadData.GetPlayerData(spot.Player)!),
            Children = [new Card { Width = 0, Grow = 0.92f, Title = Localize("your_players"), Body = [table] }, promotePlayerTable],
        });
    }

    public void ShowModel() => table.Items = UserManager.Instance.SquadData.Players;

    private static TableColumn<PlayerData> Spare(TableColumn<PlayerData> column) => column with { IsSpare = true };

    private bool CanPlayerBePromoted(PlayerData player) =>
        !promotePlayerTable.IsPromoting && !promotePlayerTable.Holds(player.ID) && !PromotePlayerTable.HasMostFame(player);
}
