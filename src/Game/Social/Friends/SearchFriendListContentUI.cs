using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Friends;

/// <summary>Clubs that were found, each with a button that asks it to be a friend, or takes that back.</summary>
internal sealed class SearchFriendListContentUI : Column
{
    private readonly Table<FriendDetail> table;
    private HashSet<Guid> asked = [];

    public SearchFriendListContentUI()
    {
        Grow = 1;
        table = Add(new Table<FriendDetail>(
            FriendNode.Column, PersonColumns.Level, PersonColumns.ClubLevel, PersonColumns.LastSeen,
            TableColumn<FriendDetail>.Of("", 270, () => new RequestButton(), (button, club) => button.Show(club.ID, asked)))
        {
            RowHeight = 78, RowClicked = static club => IClubComparison.Compare(club.ID),
            WhenEmpty = new EmptyNote(Localize("no_club_found"), picture: "friends"),
        });
    }

    public void Show(List<FriendDetail> clubs, HashSet<Guid> asked)
    {
        this.asked = asked;
        table.Items = clubs;
    }
}
