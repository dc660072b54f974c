using Quendrix.Engine.Input;
using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Social.Comparison;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Social;
using Quendrix.Server.Chat;
using Quendrix.Server.Social;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Social;

public sealed class FriendsPageTests
{
    [Fact]
    public void Whoever_asks_becomes_a_friend_whose_matches_can_be_followed_and_can_be_let_go()
    {
        using var game = Open();
        for (var friends = 1; friends <= 2; friends++)
        {
            First(Localize("accept")).Click();
            game.WaitFor(Localize("friends_of", friends, 50));
            game.Pass(0.5f);
        }
        IPageMenu.Current!.OpenPage(Page.Fixtures);
        game.WaitFor(Localize("my_matches"));
        game.Pass(1);
        game.Press(Localize("friends_matches"));
        game.Pass(1);
        game.Picture("friends-matches");
        Assert.True(game.Shows("VS"));
        Assert.False(game.Shows(Localize("no_friends_matches")));

        IPageMenu.Current.OpenPage(Page.Friends);
        game.WaitFor(Localize("friends_of", 2, 50));
        First("remove_friend").Click();
        game.Press(Localize("remove"));
        game.WaitFor(Localize("friends_of", 1, 50));
        Assert.Single(UserManager.Instance.ClubData!.FriendList);

        IconButton First(string name) => game.Stage.Nodes(includeHidden: false).OfType<IconButton>().First(button => button.Name == name);
    }

    [Fact]
    public void A_double_click_declines_one_club_and_not_the_next_one()
    {
        using var game = Open();
        for (var click = 0; click < 2; click++)
        {
            game.Stage.Nodes(includeHidden: false).OfType<IconButton>().First(static button => button.Name == Localize("decline")).Click();
            game.WaitFor(Localize("one_friend_request"));
        }
        game.WaitForAnswers();
        Assert.Single(UserManager.Instance.ClubData!.PendingFriendList);
    }

    [Fact]
    public void Whoever_answers_after_the_clock_was_set_back_is_heard()
    {
        using var game = Open();
        Accept();
        game.WaitFor(Localize("friends_of", 1, 50));
        game.Clock.AdjustTime(game.Clock.GetUtcNow().AddMinutes(-10));
        game.Pass(1);
        Accept();
        game.WaitFor(Localize("friends_of", 2, 50));

        void Accept() => game.Stage.Nodes(includeHidden: false).OfType<IconButton>().First(static button => button.Name == Localize("accept")).Click();
    }

    [Fact]
    public void A_club_that_has_declined_can_be_asked_again()
    {
        using var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.ID;
        IPageMenu.Current!.OpenPage(Page.Friends);
        game.Press("search_friend");
        game.Type("lar");
        game.Key(Key.Enter);
        game.WaitFor(Localize("add_friend"));
        game.Stage.Nodes(includeHidden: false).OfType<TextButton>().First(static button => button.Text == Localize("add_friend")).Click();
        game.WaitFor(Localize("cancel_request"));
        game.OnServer(work => new Friendships(work).Withdraw(own, work.Look<FriendBook>(own).Asked.Keys.Single()));
        game.Pass(61);
        game.WaitUntil(() => !game.Shows(Localize("cancel_request")));
    }

    [Fact]
    public void Who_has_no_friends_finds_some_in_his_league()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Friends);
        game.Press(Localize("league_table"));
        game.Press(MatchDataManager.Instance.NextMatch.OpponentOf(UserManager.Instance.ClubData!.ID).Name!);
        game.Press(Localize("add_friend"));
        game.WaitFor(Localize("friend_asked"));
    }

    [Fact]
    public void Who_is_asked_in_a_comparison_is_asked_in_the_list_behind_it()
    {
        using var game = TestGame.LoggedIn();
        var club = "";
        game.OnServer(work => club = work.Look<ClubData>(work.Look<League>(UserManager.Instance.ClubData!.LeagueID).Bots[0]).Name);
        IPageMenu.Current!.OpenPage(Page.Friends);
        game.Press("search_friend");
        game.Type(club.Split(' ')[0]);
        game.Key(Key.Enter);
        game.Press(club);
        game.Press(Localize("add_friend"), within: nameof(ClubComparePopup));
        game.WaitFor(Localize("cancel_request"));
        game.Press("close");
        game.WaitUntil(() => !game.Shows<ClubComparePopup>());
        Assert.True(game.Shows(Localize("cancel_request")));
    }

    [Fact]
    public void Who_visits_a_ground_comes_back_to_what_he_saw()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Friends);
        game.Press("search_friend");
        game.Type("lar");
        game.Key(Key.Enter);
        game.WaitFor(Localize("add_friend"));
        VisitAndComeBack();
        game.WaitFor(Localize("add_friend"));

        IPageMenu.Current.OpenPage(Page.Rankings);
        game.Press(Localize("league_tab"));
        game.Press(Localize("ranking_leagueconsecutivewon"));
        VisitAndComeBack();
        Assert.Equal(1, game.Find<Segments>().Chosen);
        Assert.True(game.Shows(Localize("ranking_leaguewon")));

        void VisitAndComeBack()
        {
            var page = IPageMenu.Current!.CurrentPage;
            IPageMenu.Current.OpenPage(Page.VisitGround, subject: UserManager.Instance.ClubData!.ID);
            game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.VisitGround);
            game.Pass(1);
            game.Press("back");
            game.WaitUntil(() => IPageMenu.Current!.CurrentPage == page);
        }
    }

    [Fact]
    public void A_new_friend_who_is_there_says_hello()
    {
        using var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.ID;
        game.WaitUntil(static () => ChatHubManager.Instance.ChatConnectionStatus == ChatHubManager.ConnectionStatus.Connected);
        game.OnServer(work => new Friendships(work)
            .Ask(Neighbours.Of(work).Select(static neighbour => neighbour.Club).First(club => ChatDesk.IsAround(work, club)), own));
        IPageMenu.Current!.OpenPage(Page.Friends);
        game.Press(Localize("accept"));
        game.WaitUntil(() =>
        {
            game.Clock.Advance(TimeSpan.FromSeconds(1));
            return ChatTalks.Instance.UnreadOfFriends == 1;
        });
        game.Press("chat");
        game.Pass(1);
        game.Picture("friends-hello");
    }

    [Fact]
    public void A_beginner_is_no_mentor_and_a_video_brings_a_plan()
    {
        using var game = Open();
        game.Press(Localize("mentor"));
        Assert.True(game.Shows(Localize("manager_lv_not_enough", 5)));
        var plans = UserManager.Instance.UserData!.ConstructionPlanTicket;
        game.Press(Localize("watch_for_plan"));
        game.WaitUntil(game.Shows<RewardItemPopup>);
        Assert.Equal(plans + 1, UserManager.Instance.UserData.ConstructionPlanTicket);
    }

    [Fact]
    public void Who_has_no_room_for_another_friend_reads_why_he_cant_ask()
    {
        using var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.ID;
        game.OnServer(work => work.Get<ClubData>(own).FriendList = [.. Neighbours.Of(work).Take(50).Select(static friend => friend.Club)]);
        IPageMenu.Current!.OpenPage(Page.Friends);
        game.WaitFor(Localize("friends_of", 50, 50));
        game.Press("search_friend");
        game.Type("a");
        game.Key(Key.Enter);
        game.WaitFor(Localize("add_friend"));
        game.Hover(game.Stage.Nodes(includeHidden: false).OfType<RequestButton>().First());
        game.WaitFor(Localize("error_friends_full"));
        game.Picture("friends-no-room");
    }

    [Fact]
    public void The_manager_stands_before_those_who_are_no_better()
    {
        var friends = new[] { (12, 3), (9, 5), (9, 4), (9, 2) }.Select(static levels => new FriendDetail
        {
            ManagerLevel = levels.Item1, LeagueLevel = levels.Item2,
        }).ToList();
        var own = new FriendDetail { ManagerLevel = 9, LeagueLevel = 4 };
        Assert.Equal(2, FriendListUI.AddYourselfIntoFriendList(friends, own).IndexOf(own));
        Assert.Equal(4, FriendListUI.AddYourselfIntoFriendList(friends, new FriendDetail { ManagerLevel = 1 })
            .FindIndex(static friend => friend.ManagerLevel == 1));
    }

    private static TestGame Open()
    {
        var game = TestGame.LoggedIn();
        game.Clock.Advance(TimeSpan.FromMinutes(10));
        IPageMenu.Current!.OpenPage(Page.Friends);
        game.WaitFor(Localize("friend_requests", 2));
        return game;
    }
}
