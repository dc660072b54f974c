using Quendrix.Engine.Text;
using Quendrix.Game.Alliance;
using Quendrix.Game.Alliance.Finding;
using Quendrix.Game.Alliance.Members;
using Quendrix.Game.Alliance.Shop;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;
using Quendrix.Server.Alliance;

namespace Quendrix.Game.Tests.Alliance;

/// <summary>Two managers on one server.</summary>
public sealed class AllianceOfTwoTests
{
    [Fact]
    public void Each_sees_what_the_other_does_without_asking()
    {
        using var ada = AllianceGame.Open();
        ada.Join("Late Cut");
        ada.LeadAlliance(applicants: 0);
        ada.OnAlliance(static (_, alliance) => alliance.AutoAccept = false);
        using var ben = ada.Invite();
        IPageMenu.Current!.OpenPage(Page.Alliance);
        ben.WaitFor("Late Cut");
        var packs = UserManager.Instance.UserData!.healthPacks;
        ben.Press("join_Late Cut");
        ben.WaitFor("Cancel request");

        ada.WaitFor("Answer");
        ben.TakeTurn();
        ben.Press("Cancel request");
        ada.WaitUntil(() => !ada.Shows("Answer"));
        // Wherever the captain is, the menu tells him.
        ada.TakeTurn();
        IPageMenu.Current!.OpenPage(Page.Home);
        ada.Pass(1);
        ben.TakeTurn();
        ben.Press("join_Late Cut");
        ada.WaitUntil(() => ada.Find<MainMenu>().NewsOf(Page.Alliance) is not null, "news of the alliance");
        ada.TakeTurn();
        IPageMenu.Current!.OpenPage(Page.Alliance);
        ada.WaitFor("Answer");
        ada.Press("Answer");
        ada.Press("Accept");
        ben.WaitFor("has accepted you");
        ben.Press("OK");

        // Pages that are open follow.
        ben.Press("Sponsors");
        ben.WaitFor("sponsors cost");
        ada.TakeTurn();
        ada.Press("Sponsors");
        ada.Press(ada.Stage.Nodes(includeHidden: false).OfType<TextButton>().First(static button => button.Text == "Sign"));
        ben.WaitFor("Begins in 15h");
        Assert.False(ben.Shows("Part ways"));
        ada.OnAlliance(static (work, alliance) =>
        {
            for (var i = 0; i < 50; i++) work.Tell(new Server.Training.TrainingHeld(alliance.Captain, 5));
        });
        ada.Press("Assignments");
        ada.Press("All together");
        ben.TakeTurn();
        ben.Press("Assignments");
        ben.Press("All together");
        ben.Pass(1);
        Assert.False(ben.Shows("Done"));
        ada.TakeTurn();
        ada.Press("Claim", within: "assignment_0");
        ben.WaitFor("Done");
        ben.TakeTurn();

        ben.WaitFor("Ask");
        ben.Press("Ask");
        ben.Press("Health packs");
        ben.WaitFor("They collect for you");
        var club = UserManager.Instance.ClubData!;
        ada.TakeTurn();
        ada.WaitUntil(() => PackRequests.Instance.Requests.ContainsKey(club.ID));
        PackRequests.Instance.Give(club.ID, InAppItemType.HealthPack);
        ada.WaitForAnswers();
        ben.WaitUntil(() => UserManager.Instance.UserData!.healthPacks == packs + 1, "the pack");
    }

    [Fact]
    public void What_a_leader_has_open_closes_when_it_holds_no_more()
    {
        using var ada = AllianceGame.Open();
        ada.Join("Late Cut");
        ada.LeadAlliance(applicants: 1);
        using var ben = ada.Invite();
        IPageMenu.Current!.OpenPage(Page.Alliance);
        ben.WaitFor("Late Cut");
        ben.Join("Late Cut");
        var club = UserManager.Instance.ClubData!.ID;

        ada.TakeTurn();
        ada.WaitUntil(() => AllianceManager.Instance.GetmemberInfo(club) is not null, "Ben");
        OpenRole();
        ada.Press("Make vice captain (1/2)");
        ben.WaitFor("You are vice captain!");
        ben.Press("OK");
        ben.Press("Answer");
        ada.TakeTurn();
        OpenRole();
        ada.Press("Make ordinary member");
        ben.WaitUntil(() => !ben.Shows("They want to join"), "the requests to close");

        ada.TakeTurn();
        OpenRole();
        ben.TakeTurn();
        ben.Press("Leave");
        ben.Press("Yes");
        ada.WaitFor("This club isn't a member any more.");
        ada.WaitUntil(() => !ada.Shows("Make captain"), "the roles to close");

        void OpenRole()
        {
            UIManager.inst!.Show(new AdjustPositionPopup(AllianceManager.Instance.GetmemberInfo(club)!));
            ada.WaitFor("Make captain");
        }
    }

    [Theory]
    [InlineData("edit_message", "alliance_message")]
    [InlineData("edit_alliance", "alliance_name")]
    public void Whoever_is_removed_while_he_writes_for_the_alliance_isnt_asked_about_his_changes(string open, string field)
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        game.LeadAlliance(applicants: 0);
        game.Press(open);
        game.Find<InputField>(field).Text = "Lions";
        var club = UserManager.Instance.ClubData!.ID;
        game.OnAlliance((work, alliance) =>
        {
            alliance.Captain = alliance.Member.Keys.First(other => other != club);
            new Clubhouse(work, alliance).Remove(club);
        });
        game.LookAgain();
        game.WaitFor("no longer a member of Late Cut");
        game.Press("OK");
        game.Pass(1);
        Assert.False(UIManager.inst!.HasActivePopup);
    }

    [Fact]
    public void Who_takes_his_request_back_too_late_is_welcomed_and_reads_of_no_mistake()
    {
        using var game = AllianceGame.Open();
        game.OnServer(static work => Alliances.All(work).Find(static alliance => alliance.Name == "Late Cut")!.AutoAccept = false);
        AlliancePage.Instance!.First<AllianceListUI>()!.LookAgain();
        game.WaitForAnswers();
        // A double click doesn't take it back, nor ask another alliance.
        game.DoubleClick(game.Find<JoinButton>("join_Late Cut"), between: 0.2f);
        game.WaitFor("Cancel request");
        var club = UserManager.Instance.ClubData!.ID;
        game.OnAlliance((work, alliance) => new Clubhouse(work, alliance).Admit(club));
        game.Press("Cancel request");
        game.WaitFor("You are in!");
        Assert.False(game.Shows("Sorry!"));
    }

    [Fact]
    public void An_answer_isnt_given_to_a_club_that_has_just_taken_the_place_of_another()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        game.LeadAlliance(applicants: 2);
        game.Press("Answer");
        game.OnAlliance(static (work, alliance) => new Clubhouse(work, alliance).DropApplication(alliance.ToBeApproveMember[0]));
        AllianceManager.Instance.Refresh();
        game.WaitUntil(static () => AllianceManager.Instance.AllianceData!.ToBeApproveMember.Count == 1);
        game.Find<TextButton>("Decline").Click();
        game.Pass(1);
        Assert.Single(AllianceManager.Instance.AllianceData!.ToBeApproveMember);
        game.Press("Decline");
        game.WaitUntil(static () => AllianceManager.Instance.AllianceData!.ToBeApproveMember.Count == 0);
    }

    [Fact]
    public void A_double_click_gives_one_pack()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        var club = UserManager.Instance.ClubData!.ID;
        game.DoubleClick(game.Find<TextButton>("Give"), between: 0.2f);
        game.WaitForAnswers();
        game.OnAlliance((_, alliance) => Assert.Equal(1, alliance.Member[club].GiveItemCount));
    }

    [Fact]
    public void A_double_click_buys_once_for_favour()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        var club = UserManager.Instance.ClubData!.ID;
        game.OnAlliance((_, alliance) => alliance.Member[club].Favour = 1000);
        IPageMenu.Current!.OpenPage(Page.ClubShop, AllianceShopTab.Key);
        game.Press("Buy", within: nameof(InAppItemType.HealthPack));
        game.DoubleClick(game.Find<TextButton>("Confirm", within: nameof(InAppItemType.HealthPack)), between: 0.2f);
        game.WaitForAnswers();
        game.OnAlliance((work, alliance) => Assert.Equal(1, work.Get<AllianceBook>(alliance.ID).Shopping[club].Packs[InAppItemType.HealthPack]));
    }

    [Fact]
    public void A_leader_who_only_looks_at_the_message_leaves_what_another_one_has_written_meanwhile()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        game.LeadAlliance(applicants: 0);
        game.Press("edit_message");
        game.OnAlliance(static (_, alliance) => alliance.Description = "Training at noon!");
        game.LookAgain();
        game.Press("Save");
        game.WaitForAnswers();
        game.WaitFor("Training at noon!");
        game.OnAlliance(static (_, alliance) => Assert.Equal("Training at noon!", alliance.Description));
    }

    [Fact]
    public void The_league_is_the_same_for_both()
    {
        using var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        var ada = week.Game;
        using var ben = ada.Invite();
        IPageMenu.Current!.OpenPage(Page.Alliance);
        ben.WaitFor("Late Cut");
        ben.Join("Late Cut");
        IPageMenu.Current.OpenPage(Page.Alliance, "al_league");
        ben.WaitFor("hasn't signed up");
        ada.TakeTurn();
        ada.Press("Take part");
        ben.WaitFor("plays in this week's league");
    }

    [Fact]
    public void Two_leaders_who_sign_up_at_once_dont_withdraw()
    {
        using var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        week.Game.WaitFor("Take part");
        week.Game.OnAlliance(static (_, alliance) => alliance.JoinedAllianceLeague = true);
        AllianceManager.Instance.Refresh();
        week.Game.WaitFor("Withdraw");
        week.Game.Find<TextButton>("Withdraw").Click();
        week.Game.WaitForAnswers();
        week.Game.OnAlliance(static (_, alliance) => Assert.True(alliance.JoinedAllianceLeague));
        week.Game.Pass(1);
        week.Game.Press("Withdraw");
        week.Game.WaitFor("Take part");
    }
}
