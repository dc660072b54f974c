using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Friends;

/// <summary>Clubs that were found, each with a button that asks it to be a friend, or takes that back.</summary>
internal sealed class SearchFriendListContentUI : Column
{
    private readonly Table<FriendDetail> table;

    public SearchFriendListContentUI()
    {
        Grow = 1;
        table = Add(new Table<FriendDetail>(
            FriendNode.Column, PersonColumns.Level, PersonColumns.ClubLevel, PersonColumns.LastSeen,
            TableColumn<FriendDetail>.Of("", 270, static () => new RequestButton(), static (button, club) => button.Show(club.ID)))
        {
            RowHeight = 78, RowClicked = static club => IClubComparison.Compare(club.ID),
            WhenEmpty = new EmptyNote(Localize("no_club_found"), picture: "friends"),
        });
    }

    public void Show(List<FriendDetail> clubs) => table.Items = clubs;
}
