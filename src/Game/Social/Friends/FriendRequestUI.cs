using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Friends;

/// <summary>Who asks to be a friend.</summary>
internal sealed class FriendRequestUI : Card
{
    private const float RowHeight = 92;

    private readonly ListView<FriendDetail> list;
    private readonly AnswerOnce once = new();
    private readonly EmptyNote nobody = new(Localize("no_friend_requests"), picture: "friends");

    public FriendRequestUI()
    {
        Grow = 1;
        Title = Localize("friend_request");
        Accent = Ink.Star;
        Body = [list = new ListView<FriendDetail> { Grow = 1, RowHeight = RowHeight, CreateRow = () => new Request(this), Active = false }, nobody];
    }

    /// <summary>Told whether the club is welcome.</summary>
    public required Action<FriendDetail, bool> Answered { get; init; }

    /// <summary>False when others have asked since, or have taken it back.</summary>
    public bool IsOf(ClubData club) => list.Items.Count == club.PendingFriendList.Count;

    public void Show(IReadOnlyList<FriendDetail> clubs)
    {
        // The assistant says a word about it while somebody asks.
        Name = clubs.Count > 0 ? "FriendRequests" : "";
        list.Items = clubs;
        once.Show(clubs.Select(static club => club.ID));
        (list.Active, nobody.Active) = (clubs.Count > 0, clubs.Count == 0);
        Title = clubs.Count switch
        {
            0 => Localize("friend_request"),
            1 => Localize("one_friend_request"),
            _ => Localize("friend_requests", clubs.Count),
        };
    }

    private void Answer(FriendDetail club, bool isWelcome) => once.Do(club.ID, () => Answered(club, isWelcome));

    /// <summary>A press on it shows who it is that asks.</summary>
    private sealed class Request : Button, IListRow<FriendDetail>
    {
        private readonly FriendNode badge = new();
        private FriendDetail club = new();

        public Request(FriendRequestUI requests)
        {
            Flow = new RowFlow { Spacing = 12, Padding = new Insets(24, 0) };
            Children =
            [
                badge,
                new IconButton("close", () => requests.Answer(club, false), 56) { Name = Localize("decline"), Weight = ButtonWeight.Outlined },
                new IconButton("check", () => requests.Answer(club, true), 56) { Name = Localize("accept"), Weight = ButtonWeight.Main },
            ];
            Clicked.Add(() => IClubComparison.Compare(club.ID));
        }

        public void Show(FriendDetail item, int index)
        {
            club = item;
            badge.Show(item);
        }
    }
}
