using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Fame;

/// <summary>
/// The most famous clubs of the world, and where the manager's own stands. A button tells what fame is, and what his club has
/// done for it.
/// </summary>
internal sealed class FameLeaderboard : Column
{
    private const float SecondsToFade = 0.8f;

    private readonly RankingTable<LeaderboardData> table;
    private readonly FameInfo info = new() { Place = Place.Fill, Active = false };
    private readonly IconButton infoButton;

    public FameLeaderboard()
    {
        Grow = 1;
        table = new RankingTable<LeaderboardData>(new Table<LeaderboardData>(
            TableColumn<LeaderboardData>.Of("", 90, static () => new PlaceBadge(), static (badge, row) => badge.Rank = row.CurrentStanding),
            TableColumn<LeaderboardData>.Of("", 50, static () => new PositionChange(), static (cell, row) => cell.Change = ChangeOf(row.RankingState)),
            ClubBadge.Column<LeaderboardData>(Localize("club"), static row => new ClubInfoData
            {
                ID = row.ClubID, Name = row.TeamName, EmblemData = row.Emblem,
            }, static row => row.ManagerName),
            TableColumn<LeaderboardData>.Of("", 80, static () => new TellButton(), ShowTellButton),
            TableColumn<LeaderboardData>.Of("", 90, static () => new ClubFameBadge(56),
                static (badge, row) => badge.SetClubFameBadge(row.ClubFame, row.CurrentStanding)),
            new TableColumn<LeaderboardData>(Localize("club_level"), 130, static row => $"{row.LeagueLevel}") { IsSpare = true },
            new TableColumn<LeaderboardData>(Localize("column_fame"), 200, static row => $"{row.ClubFame:#,0}") { Style = Lettering.Strong })
        {
            RowHeight = 74, IsMarked = IsOwn, RowClicked = Open,
        })
        {
            Place = Place.Fill,
        };
        infoButton = new IconButton("info", Turn) { Weight = ButtonWeight.Outlined };
        Children =
        [
            new Row(padding: new Insets(0, 0, 28, 0)) { Children = [new ClubFameTopMenu { Width = 0, Grow = 1 }, infoButton] },
            new Element { Grow = 1, Children = [table, info] },
        ];
    }

    public bool ShowsFriendsOnly
    {
        set => table.Filter = value ? static row => UserManager.Instance.ClubData!.FriendList.Contains(row.ClubID) : null;
    }

    public void LoadData(FameLeaderboardReply reply)
    {
        table.Items = reply.LeaderboardList;
        info.Show(reply.Statistics);
    }

    private static bool IsOwn(LeaderboardData row) => row.UserID == UserManager.Instance.UserData!.ID;

    private static int ChangeOf(int state) => state switch { 1 => 1, 2 => -1, _ => 0 };

    private static void Open(LeaderboardData row)
    {
        if (IsOwn(row)) IPageMenu.Current!.OpenPage(Page.Club);
        else IClubComparison.Compare(row.ClubID);
    }

    private void ShowTellButton(TellButton button, LeaderboardData row) =>
        button.Show(Localize("column_fame"), row.ClubID, row.CurrentStanding, row.ClubFame, table.Own?.CurrentStanding ?? 0, table.Own?.ClubFame ?? 0);

    /// <summary>The board and what explains it fade into each other.</summary>
    private void Turn()
    {
        var opens = table.Active && !info.Active;
        infoButton.Icon = opens ? "close" : "info";
        (info.Active, table.Active) = (true, true);
        Animate(SecondsToFade, progress => info.Opacity = opens ? progress : 1 - progress, EaseType.easeInCubic, property: "info",
            end: () => (info.Active, table.Active) = (opens, !opens));
    }
}
