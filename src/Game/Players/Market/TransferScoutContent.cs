using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Market;

/// <summary>The players for sale in the club's league, fetched each time they are looked at. A player who was signed meanwhile is marked.</summary>
public sealed class TransferScoutContent : Column, IShowsModel
{
    private readonly PlayerTable table;
    private readonly Loading loading = new();
    private EmptyNote? failure;
    private List<TransferPlayerData> soldPlayers = [];
    private bool isBusy;

    public TransferScoutContent()
    {
        Grow = 1;
        table = new PlayerTable([Columns.WideName, Columns.Age, Columns.Role, Columns.Quality, .. Columns.Skills, Columns.Years, Columns.Wage, PriceColumn])
        {
            RowClicked = Open, IsShaded = player => FindBuyer(player) is not null, Active = false,
        };
        table.SortBy(SortButtonType.TokenPrice, isDescending: true);
        Children = [table, loading];
    }

    /// <summary>What a player costs, or that he is gone.</summary>
    private TableColumn<PlayerData> PriceColumn => TableColumn<PlayerData>.Of(Localize("column_price"), 290, static () => new TransferPrice(),
        (cell, player) => cell.Show(player, FindBuyer(player))) with
        {
            SortBy = SortButtonType.TokenPrice,
        };

    /// <summary>Asks for the list anew. The rows stay until it is there.</summary>
    public void PopulateList()
    {
        if (isBusy) return;
        isBusy = true;
        failure?.Destroy();
        loading.Active = !table.Active;
        NetworkController.Instance.GetTransferPlayers()
            .Otherwise(ShowFailure)
            .Always(() => isBusy = loading.Active = false)
            .Then(reply =>
            {
                soldPlayers = reply.SoldPlayers;
                table.Items = reply.TransferPlayers;
                table.Active = true;
            });
    }

    /// <summary>Stars depend on the club's league.</summary>
    public void ShowModel() => table.Refresh();

    protected override void OnShown()
    {
        base.OnShown();
        PopulateList();
    }

    /// <summary>Instead of an old list, which nobody could buy from.</summary>
    private void ShowFailure(string error)
    {
        table.Active = false;
        failure = Add(new EmptyNote(ServerError.Explain(error), new TextButton(Localize("look_again"), PopulateList)));
    }

    private TransferPlayerData? FindBuyer(PlayerData player) => soldPlayers.Find(sold => sold.PlayerID == player.ID);

    private void Open(PlayerData player) => PlayerViewPopup.Open(new TransferOffer(player, Buyer: FindBuyer(player)), PopulateList);
}
