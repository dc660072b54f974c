using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Social.Friends;

/// <summary>Asks a club to be a friend, and takes it back until there is an answer. Friends have no such button.</summary>
internal sealed class RequestButton : Element, IShowsModel, IExplained
{
    private readonly TextButton addFriendButton;
    private readonly TextButton cancelRequestButton;
    private Guid club;
    private HashSet<Guid> asked = [];

    public RequestButton()
    {
        Flow = new RowFlow();
        addFriendButton = Add(new TextButton(Localize("add_friend"), Ask) { Icon = "add_person", Weight = ButtonWeight.Outlined });
        cancelRequestButton = Add(new TextButton(Localize("cancel_request"), Withdraw) { Weight = ButtonWeight.Outlined });
    }

    private static ClubData Own => UserManager.Instance.ClubData!;

    /// <param name="asked">Whom the manager has asked. The button keeps the set up to date.</param>
    public void Show(Guid club, HashSet<Guid> asked)
    {
        (this.club, this.asked) = (club, asked);
        ShowModel();
    }

    /// <summary>The other club may have accepted while the button is looked at.</summary>
    public void ShowModel()
    {
        var isFriend = Own.FriendList.Contains(club) || club == Own.ID;
        addFriendButton.Active = !isFriend && !asked.Contains(club);
        cancelRequestButton.Active = !isFriend && asked.Contains(club);
        addFriendButton.Interactable = !Own.IsFriendFull(DataManager.Instance.FriendSettings);
        if (isFriend && asked.Remove(club)) Tell(Localize("friend_said_yes"));
    }

    public Element? Explain() =>
        addFriendButton is { Active: true, Interactable: false } ? HintBubble.Text(Localize("error_friends_full")) : null;

    private void Ask() => NetworkController.Instance.RequestFriend(club).WithLoader().Otherwise(Refuse).Then(_ =>
    {
        var isFriend = Own.FriendList.Contains(club);
        if (!isFriend) asked.Add(club);
        ShowModel();
        Tell(Localize(isFriend ? "friend_at_once" : "friend_asked"));
    });

    private void Withdraw() => NetworkController.Instance.CancelRequestFriend(club).WithLoader().Otherwise(Refuse).Then(_ =>
    {
        asked.Remove(club);
        ShowModel();
    });

    /// <summary>Most often the other club has answered meanwhile. Without a connection the request still stands.</summary>
    private void Refuse(string error)
    {
        if (error == "request_no_longer_available") asked.Remove(club);
        ShowModel();
        Tell(ServerError.Explain(error));
    }

    private static void Tell(string text) => IPageMenu.Current!.ShowBackDropPopup(text);
}
