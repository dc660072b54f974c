using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Friends;

/// <summary>All friends, with the manager himself among them where his level puts him. A manager who has none is shown where to find some.</summary>
internal sealed class FriendListUI : Column
{
    private const float RowHeight = 78;

    private readonly RankingTable<FriendDetail> table;
    private readonly FirstFriends firstFriends = new() { Active = false };
    private readonly Label count = new() { Style = Lettering.Body };

    public FriendListUI()
    {
        var list = new Table<FriendDetail>(
            new TableColumn<FriendDetail>("", 56, person => $"{table!.Items.ToList().IndexOf(person) + 1}") { Style = Lettering.Note },
            FriendNode.Column, PersonColumns.Level, PersonColumns.ClubLevel, PersonColumns.LastSeen,
            TableColumn<FriendDetail>.Of("", 230, () => new FriendButtons(this), static (buttons, friend) => buttons.Friend = friend))
        {
            RowHeight = RowHeight, IsMarked = IsOwn, RowClicked = static friend => IClubComparison.Compare(friend.ID),
        };
        table = new RankingTable<FriendDetail>(list);
        Children =
        [
            table, firstFriends,
            new Panel
            {
                Fill = Surface.Foot, Height = 76, Flow = new RowFlow { Padding = new Insets(28, 0) },
                Children = [count, new Gap(), new ToTopButton(list.List)],
            },
        ];
    }

    public required Action<FriendDetail> Removed { get; init; }

    public static bool IsOwn(FriendDetail person) => person.ID == UserManager.Instance.ClubData!.ID;

    /// <summary>False when the club's friends have changed since they were shown.</summary>
    public bool IsOf(ClubData club) =>
        table.Items.Count == 0 || table.Items.Count(static friend => !IsOwn(friend)) == club.FriendList.Count;

    public void Show(IReadOnlyList<FriendDetail> friends)
    {
        table.Items = AddYourselfIntoFriendList(friends, Describe(UserManager.Instance.ClubData!));
        firstFriends.Active = friends.Count == 0;
        // Whoever is asked to be a friend needn't look for one.
        firstFriends.Name = UserManager.Instance.ClubData!.PendingFriendList.Count == 0 ? "NoFriends" : "";
        (table.Height, table.Grow) = friends.Count == 0 ? (Table<FriendDetail>.HeadHeight + RowHeight, 0) : (0, 1);
        count.Text = Localize("friends_of", friends.Count, DataManager.Instance.FriendSettings.MaximumFriends);
    }

    /// <summary>Before the first who has the same levels or lower ones. The others keep their order.</summary>
    public static List<FriendDetail> AddYourselfIntoFriendList(IReadOnlyList<FriendDetail> friends, FriendDetail own)
    {
        var list = friends.ToList();
        var place = list.FindIndex(friend => friend.ManagerLevel < own.ManagerLevel || friend.ManagerLevel == own.ManagerLevel
            && friend.LeagueLevel <= own.LeagueLevel);
        list.Insert(place < 0 ? list.Count : place, own);
        return list;
    }

    private static FriendDetail Describe(ClubData club) => new()
    {
        ID = club.ID, FBID = UserManager.Instance.UserData!.FacebookId, ClubName = club.Name, ClubEmblem = club.GetActiveEmblemData(),
        ManagerLevel = club.ManagerLevel, LeagueLevel = club.ClubLevel,
        ManagerName = club.ManagerName, LastLoginDate = DataManager.Instance.ServerTime,
    };

    /// <summary>What can be done with a friend, and not with oneself.</summary>
    private sealed class FriendButtons : Row
    {
        public FriendButtons(FriendListUI list) : base(12)
        {
            Children =
            [
                new TextButton(Localize("visit_ground"), () => IPageMenu.Current!.OpenPage(Page.VisitGround, subject: Friend!.ID))
                {
                    Weight = ButtonWeight.Outlined, Height = 56,
                },
                new IconButton("remove_friend", () => list.Removed(Friend!), 56) { Hint = Localize("remove"), Weight = ButtonWeight.Outlined },
            ];
        }

        public FriendDetail? Friend
        {
            get;
            set
            {
                field = value;
                Active = value is not null && !IsOwn(value);
            }
        }
    }
}
