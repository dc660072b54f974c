using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>All players of the alliance's squad, with the clubs that have lent them.</summary>
internal sealed class AllianceSquadTablePopup : BasePopup
{
    public AllianceSquadTablePopup()
    {
        var table = new PlayerTable(Columns.Place, Columns.Name, Columns.Role, Columns.Quality, ClubBadge.Column<PlayerData>(Localize("club"), FindLender))
        {
            Height = 640, IsMarked = static player => UserManager.Instance.SquadData.IsInSquad(player.ID), Items = UserManager.Instance.AllianceSquadManager.ManipulateSquadData.Players,
        };
        Frame = new PopupFrame(Localize("al_who_lends"), width: 1300) { Padding = new Insets(0), Body = [table] };
        table.SortBy(SortButtonType.Batting);
    }

    private static ClubInfoData FindLender(PlayerData player)
    {
        var club = UserManager.Instance.AllianceOriginalPlayerClub.GetValueOrDefault(player.ID);
        if (club == UserManager.Instance.ClubData!.ID) return UserManager.Instance.ClubData.GetClubInfoData();
        var member = AllianceManager.Instance.GetmemberInfo(club);
        return new ClubInfoData { ID = club, Name = member?.ClubName, EmblemData = member?.ActiveEmblem };
    }
}
