using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using PlayerColumns = Quendrix.Game.Players.Table.Columns;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>All players of the alliance's squad, with the clubs that have lent them. The manager's own are marked.</summary>
internal sealed class AllianceSquadTableUI : PlayerTable
{
    public AllianceSquadTableUI() : base(
        PlayerColumns.Place, PlayerColumns.Name, PlayerColumns.Role, PlayerColumns.Quality, PlayerColumns.Age, PlayerColumns.Status, Lender)
    {
        IsMarked = static player => UserManager.Instance.SquadData.IsInSquad(player.ID);
        SortBy(SortButtonType.Batting);
    }

    /// <summary>The club that has lent a player.</summary>
    public static TableColumn<PlayerData> Lender =>
        ClubBadge.Column<PlayerData>(Localize("club"), FindLender) with { SortBy = SortButtonType.ClubName };

    public void PopulatePlayerTable() => Items = UserManager.Instance.AllianceSquadManager.ManipulateSquadData.Players;

    private static ClubInfoData FindLender(PlayerData player)
    {
        var club = UserManager.Instance.AllianceOriginalPlayerClub.GetValueOrDefault(player.ID);
        if (club == UserManager.Instance.ClubData!.ID) return UserManager.Instance.ClubData.GetClubInfoData();
        var member = AllianceManager.Instance.GetmemberInfo(club);
        return new ClubInfoData { ID = club, Name = member?.ClubName, EmblemData = member?.ActiveEmblem };
    }
}
