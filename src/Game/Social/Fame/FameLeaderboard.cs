using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Fame;

/// <summary>The most famous clubs of the world, and where the manager's own stands.</summary>
internal sealed class FameLeaderboard : Column
{
    private readonly RankingTable<LeaderboardData> table = new(new Table<LeaderboardData>(
        new TableColumn<LeaderboardData>("", 90, static row => $"{row.CurrentStanding}") { Style = Lettering.Strong },
        TableColumn<LeaderboardData>.Of("", 50, static () => new PositionChange(), static (cell, row) => cell.Change = ChangeOf(row.RankingState)),
        ClubBadge.Column<LeaderboardData>(Localize("club"), static row => new ClubInfoData { ID = row.ClubID, Name = row.TeamName, EmblemData = row.Emblem }, static row => row.ManagerName),
        TableColumn<LeaderboardData>.Of("", 90, static () => new ClubFameBadge(56), static (badge, row) => badge.SetClubFameBadge(row.ClubFame, row.CurrentStanding)),
        new TableColumn<LeaderboardData>(Localize("club_level"), 130, static row => $"{row.LeagueLevel}") { IsSpare = true },
        new TableColumn<LeaderboardData>(Localize("column_fame"), 200, static row => $"{row.ClubFame:#,0}") { Style = Lettering.Strong })
    {
        RowHeight = 74, IsMarked = IsOwn, RowClicked = Open,
    });

    public FameLeaderboard()
    {
        Grow = 1;
        Children = [new ClubFameBar(), table];
    }

    public void LoadData(List<LeaderboardData> clubs) => table.Items = clubs;

    private static bool IsOwn(LeaderboardData row) => row.UserID == UserManager.Instance.UserData!.ID;

    private static int ChangeOf(int state) => state switch { 1 => 1, 2 => -1, _ => 0 };

    private static void Open(LeaderboardData row)
    {
        if (IsOwn(row)) IPageMenu.Current!.OpenPage(Page.Club);
        else IClubComparison.Compare(row.ClubID);
    }
}
