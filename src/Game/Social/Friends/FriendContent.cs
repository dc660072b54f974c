using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Social.Mentors;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Friends;

/// <summary>The manager's friends and who wants to be one, his mentor or trainees, and the way to others.</summary>
[Page(Page.Friends)]
public sealed class FriendContent : BaseContentCanvas, IShowsModel
{
    private const int MentorTab = 1;
    private const int SecondsBetween = 60;

    private readonly FriendListUI friends;
    private readonly FriendRequestUI requests;
    private readonly SearchFriendListContentUI results;
    private readonly SearchInputFieldUI search;
    private readonly TabPages tabs;
    private bool isBusyRefreshing;

    public FriendContent()
    {
        HighestHeight = float.PositiveInfinity;
        friends = new FriendListUI { Removed = Remove };
        requests = new FriendRequestUI { Answered = Answer };
        results = new SearchFriendListContentUI { Active = false };
        search = new SearchInputFieldUI { Searched = Search };
        tabs = new TabPages((Localize("friendlist"), () => friends), (Localize("mentor"), static () => new MentorContentUI()));
        tabs.Add(results);
        tabs.Tabs.Changed.Add(Choose);
        Add(new PageCards([(912, 2)], highRows: [(1000, 1), (700, 1)])
        {
            Children =
            [
                new Card { Width = 0, Grow = 1, Body = [tabs] },
                new Column(28) { Width = 540, Grow = 0.03f, Children = [requests, new ConstructionPlans(), search] },
            ],
        });
    }

    /// <summary>The tab, or the name that was searched for.</summary>
    public override object? CurrentSubject => tabs.Tabs.Chosen < 0 ? search.ClubName : tabs.Tabs.Chosen;

    private static ClubData Club => UserManager.Instance.ClubData!;

    private static bool IsMentorLocked => !Club.HasMentor && Club.ManagerLevel < DataManager.Instance.FriendSettings.MinimumMentorLevel;

    /// <summary>Somebody may have answered, or asked, while the page is looked at.</summary>
    public void ShowModel()
    {
        tabs.Tabs.Choices[MentorTab].HasNotice = FriendsMark.HasMentorNews;
        if (!friends.IsOf(Club) || !requests.IsOf(Club)) RefreshPage();
    }

    public override void ShowSubject(object subject)
    {
        if (subject is int tab) tabs.Tabs.Chosen = tab;
        else if (subject is string name) Search(search.ClubName = name);
    }

    protected override void OnShown()
    {
        base.OnShown();
        tabs.Tabs.Chosen = 0;
        Run(KeepFresh());
    }

    /// <summary>A manager who waits here for an answer needn't go away and come back.</summary>
    private IEnumerator<Wait> KeepFresh()
    {
        while (true)
        {
            RefreshPage();
            yield return Wait.Seconds(SecondsBetween);
        }
    }

    /// <summary>What stands there stays when nobody can be asked.</summary>
    private void RefreshPage()
    {
        if (isBusyRefreshing) return;
        isBusyRefreshing = true;
        NetworkController.Instance.GetFriendList(Club.ID).Quietly().Always(() => isBusyRefreshing = false)
            .Then(reply =>
            {
                SentRequests.Instance.Replace(reply.AskedFriendList ?? []);
                Show(reply.FriendList, reply.PendingFriendList);
            });
    }

    private void Show(List<FriendDetail> friendList, List<FriendDetail> pendingList)
    {
        Club.UpdateFriendAndPendingList(friendList, pendingList);
        FriendsMark.SaveLatestViewFriendCount();
        friends.Show(friendList);
        requests.Show(pendingList);
    }

    private void Choose(int tab)
    {
        results.Active = tab < 0;
        if (tab >= 0) search.ClubName = "";
        if (tab != MentorTab || !IsMentorLocked) return;
        tabs.Tabs.Chosen = 0;
        Tell(Localize("manager_lv_not_enough", DataManager.Instance.FriendSettings.MinimumMentorLevel));
    }

    private void Search(string name) => NetworkController.Instance.SearchFriendByClubName(name).WithLoader().Then(reply =>
    {
        tabs.Tabs.Chosen = -1;
        SentRequests.Instance.Replace(reply.PendingFriendList);
        results.Show(reply.FriendList);
    });

    private void Answer(FriendDetail club, bool isWelcome) => NetworkController.Instance.AcceptFriend(club.ID, isWelcome).WithLoader()
        .Otherwise(Refuse)
        .Then(reply =>
        {
            Show(reply.FriendList, reply.PendingFriendList);
            if (isWelcome) Tell(Localize("friend_successfully_accepted", club.ManagerName));
        });

    private void Remove(FriendDetail friend) => UIManager.inst!.Show(new ConfirmPopup(
        Localize("remove_friend_title"), Localize("remove_friend_message", friend.ManagerName),
        answer =>
        {
            if (answer == ConfirmPopup.Result.Confirm) RemoveForGood(friend);
        },
        (Localize("not_now"), Localize("remove"))));

    private void RemoveForGood(FriendDetail friend) => NetworkController.Instance.RemoveFriend(friend.ID).WithLoader()
        .Otherwise(Refuse)
        .Then(reply =>
        {
            Show(reply.FriendList, reply.PendingFriendList);
            Tell(Localize("friend_successfully_removed", friend.ManagerName));
        });

    /// <summary>The other club was faster: the page is out of date.</summary>
    private void Refuse(string error)
    {
        Tell(ServerError.Explain(error));
        RefreshPage();
    }

    private static void Tell(string text) => IPageMenu.Current!.ShowBackDropPopup(text);
}
