using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Social.Rankings;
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
    private readonly Podium podium;
    private IReadOnlyList<LeaderboardData> clubs = [];
    private int onPodium;
    private readonly FameInfo info = new() { Place = Place.Fill, Active = false };
    private readonly IconButton infoButton;

    public FameLeaderboard()
    {
        Grow = 1;
        table = new RankingTable<LeaderboardData>(new Table<LeaderboardData>(
            new TableColumn<LeaderboardData>("", 64, static row => $"{row.CurrentStanding:#,0}") { Style = Lettering.Strong },
            TableColumn<LeaderboardData>.Of("", 40, static () => new PositionChange(), static (cell, row) => cell.Change = ChangeOf(row.RankingState)),
            ClubBadge.Column<LeaderboardData>(Localize("club"), static row => new ClubInfoData
            {
                ID = row.ClubID, Name = row.TeamName, EmblemData = row.Emblem,
            }, static row => row.ManagerName),
            TableColumn<LeaderboardData>.Of("", 60, static () => new TellButton(), ShowTellButton),
            TableColumn<LeaderboardData>.Of("", 72, static () => new ClubFameBadge(56),
                static (badge, row) => badge.SetClubFameBadge(row.ClubFame, row.CurrentStanding)) with { IsSpare = true },
            new TableColumn<LeaderboardData>(Localize("club_level"), 112, static row => $"{row.LeagueLevel}") { IsSpare = true },
            new TableColumn<LeaderboardData>(Localize("column_fame"), 116, static row => $"{row.ClubFame:#,0}") { Style = Lettering.Strong })
        {
            RowHeight = 80, IsMarked = IsOwn, RowClicked = Open,
        });
        podium = new Podium(table) { CountsTrophies = false };
        infoButton = new IconButton("info", Turn) { Weight = ButtonWeight.Outlined };
        Children =
        [
            new Row(padding: new Insets(0, 0, 28, 0)) { Children = [new ClubFameTopMenu { Width = 0, Grow = 1 }, infoButton] },
            new Element { Grow = 1, Children = [podium, info] },
        ];
    }

    public bool ShowsFriendsOnly
    {
        private get;
        set
        {
            field = value;
            ShowList();
        }
    }

    public void LoadData(FameLeaderboardReply reply)
    {
        clubs = reply.LeaderboardList;
        onPodium = podium.Show([.. clubs.Take(3).Select(RankingRow.Of)]);
        ShowList();
        info.Show(reply.Statistics);
    }

    private void ShowList()
    {
        table.Filter = ShowsFriendsOnly ? static row => UserManager.Instance.ClubData!.FriendList.Contains(row.ClubID) : null;
        table.Items = ShowsFriendsOnly ? clubs : [.. clubs.Skip(onPodium)];
    }

    private static bool IsOwn(LeaderboardData row) => row.UserID == UserManager.Instance.UserData!.ID;

    private static int ChangeOf(int state) => state switch { 1 => 1, 2 => -1, _ => 0 };

    private static void Open(LeaderboardData row)
    {
        if (IsOwn(row)) IPageMenu.Current!.OpenPage(Page.Club);
        else IClubComparison.Compare(row.ClubID);
    }

    private void ShowTellButton(TellButton button, LeaderboardData row)
    {
        var own = clubs.FirstOrDefault(IsOwn);
        button.Show(Localize("column_fame"), row.ClubID, row.CurrentStanding, row.ClubFame, own?.CurrentStanding ?? 0, own?.ClubFame ?? 0);
    }

    /// <summary>The board and what explains it fade into each other.</summary>
    private void Turn()
    {
        var opens = podium.Active && !info.Active;
        infoButton.Icon = opens ? "close" : "info";
        (info.Active, podium.Active) = (true, true);
        Animate(SecondsToFade, progress => info.Opacity = opens ? progress : 1 - progress, EaseType.easeInCubic, property: "info",
            end: () => (info.Active, podium.Active) = (opens, !opens));
    }
}
