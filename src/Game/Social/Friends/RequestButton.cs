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

    public RequestButton()
    {
        Flow = new RowFlow();
        addFriendButton = Add(new TextButton(Localize("add_friend"), Ask) { Icon = "add_person", Weight = ButtonWeight.Outlined });
        cancelRequestButton = Add(new TextButton(Localize("cancel_request"), Withdraw) { Weight = ButtonWeight.Outlined });
    }

    private static ClubData Own => UserManager.Instance.ClubData!;

    private static SentRequests Asked => SentRequests.Instance;

    public void Show(Guid club)
    {
        this.club = club;
        ShowModel();
    }

    /// <summary>The other club may have accepted while the button is looked at.</summary>
    public void ShowModel()
    {
        var isFriend = Own.FriendList.Contains(club) || club == Own.ID;
        addFriendButton.Active = !isFriend && !Asked.Contains(club);
        cancelRequestButton.Active = !isFriend && Asked.Contains(club);
        addFriendButton.Interactable = !Own.IsFriendFull(DataManager.Instance.FriendSettings);
        if (isFriend && Asked.Set(club, isAsked: false)) Tell(Localize("friend_said_yes"));
    }

    public Element? Explain() =>
        addFriendButton is { Active: true, Interactable: false } ? HintBubble.Text(Localize("error_friends_full")) : null;

    private void Ask() => NetworkController.Instance.RequestFriend(club).WithLoader().Otherwise(Refuse).Then(_ =>
    {
        var isFriend = Own.FriendList.Contains(club);
        Remember(!isFriend);
        Tell(Localize(isFriend ? "friend_at_once" : "friend_asked"));
    });

    private void Withdraw() =>
        NetworkController.Instance.CancelRequestFriend(club).WithLoader().Otherwise(RefuseWithdrawal).Then(_ => Remember(isAsked: false));

    /// <summary>Most often the other club has answered meanwhile, and may have said yes. Without a connection the request still stands.</summary>
    private void RefuseWithdrawal(string error)
    {
        if (error != "request_no_longer_available") Refuse(error);
        else NetworkController.Instance.GetNews().WithLoader().Otherwise(Refuse).Then(_ =>
        {
            if (Own.FriendList.Contains(club)) return;
            Remember(isAsked: false);
            Refuse(error);
        });
    }

    private static void Refuse(string error) => Tell(ServerError.Explain(error));

    /// <summary>A list behind a popup may show the same club.</summary>
    private void Remember(bool isAsked)
    {
        Asked.Set(club, isAsked);
        UserManager.Instance.TellChange();
    }

    private static void Tell(string text) => IPageMenu.Current!.ShowBackDropPopup(text);
}
