/*
 * Lists the players of the alliance's squad in a sortable table and names the club that has lent
 * each one. Both sets of columns rely on FindLender, which turns a player's ID into a club through
 * the lender map in UserManager. The constructor settles columns, marks and sorting but loads no
 * rows, so PopulatePlayerTable has to run before there is anything to see, and again when the
 * squad changes.
 */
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
        PlayerColumns.Place, PlayerColumns.NameAndNumber, PlayerColumns.Role, PlayerColumns.Quality, PlayerColumns.Age, PlayerColumns.Condition,
        PlayerColumns.Status, Lender)
    {
        IsMarked = static player => UserManager.Instance.SquadData.IsInSquad(player.ID);
        SortBy(SortButtonType.Batting);
    }

    /// <summary>Beside the field: the lender's name stands below that of his player.</summary>
    public static TableColumn<PlayerData>[] ShortColumns =>
    [
        PlayerColumns.Place, PlayerColumns.NameWith(static player => FindLender(player).Name ?? ""), PlayerColumns.Role, PlayerColumns.QualityPercent,
        PlayerColumns.Age, PlayerColumns.Condition with { IsSpare = true }, PlayerColumns.Status with { IsSpare = false }, Emblem,
    ];

    private static TableColumn<PlayerData> Emblem =>
        TableColumn<PlayerData>.Of(Localize("club"), 70, static () => new ClubEmblem(48), static (emblem, player) => emblem.Club = FindLender(player)) with
        {
            SortBy = SortButtonType.ClubName,
        };

    private static TableColumn<PlayerData> Lender =>
        ClubBadge.Column<PlayerData>(Localize("club"), FindLender) with { SortBy = SortButtonType.ClubName };

    public void PopulatePlayerTable() => Items = UserManager.Instance.AllianceSquadManager.ManipulateSquadData.Players;

    /// <summary>
    /// The manager's own club is answered from ClubData, any other from the alliance's member list.
    /// When that list doesn't know the club, the result still carries the ID, but name and emblem
    /// are null; ShortColumns turns such a name into an empty text.
    /// </summary>
    private static ClubInfoData FindLender(PlayerData player)
    {
        var club = UserManager.Instance.AllianceOriginalPlayerClub.GetValueOrDefault(player.ID);
        if (club == UserManager.Instance.ClubData!.ID) return UserManager.Instance.ClubData.GetClubInfoData();
        var member = AllianceManager.Instance.GetmemberInfo(club);
        return new ClubInfoData { ID = club, Name = member?.ClubName, EmblemData = member?.ActiveEmblem };
    }
}
