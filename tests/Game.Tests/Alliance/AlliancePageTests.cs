using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Game.Alliance;
using Quendrix.Game.Alliance.Finding;
using Quendrix.Game.Chat;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Tests.Alliance;

/// <summary>A manager plays with others.</summary>
public sealed class AlliancePageTests
{
    private static AllianceManager Manager => AllianceManager.Instance;

    private static ClubData Club => UserManager.Instance.ClubData!;

    [Fact]
    public void Within_a_minute_a_newcomer_has_joined_helped_and_been_thanked()
    {
        using var game = TestGame.LoggedIn();
        var start = game.Clock.GetUtcNow();
        IPageMenu.Current!.OpenPage(Page.Alliance);
        game.WaitFor("Late Cut");
        game.Join("Late Cut");
        game.Press("Give");
        game.WaitFor("“Thank you, ");
        game.Picture("alliance-thanks");
        Assert.Equal(5, UserManager.Instance.AllianceCompactInfo.TotalFavor);
        Assert.InRange(game.Clock.GetUtcNow() - start, TimeSpan.Zero, TimeSpan.FromMinutes(1));
    }

    [Fact]
    public void Who_asks_for_packs_sees_them_come()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        // Nearly all members help somebody who has helped them.
        var own = Club.ID;
        game.OnAlliance((_, alliance) => alliance.Member[own].Favour = 40);
        game.Press("Ask");
        game.Press("Health packs");
        game.WaitFor("They collect for you");
        game.Clock.Advance(TimeSpan.FromHours(4));
        game.LookAgain();
        Assert.InRange(PackRequests.Instance.Requests[Club.ID].Amount, 0, 4);
        Assert.Equal(5 + 5 - PackRequests.Instance.Requests[Club.ID].Amount, UserManager.Instance.UserData!.healthPacks);

        game.OnServer(work => work.Get<Server.Alliance.AllianceBook>(Club.AllianceID).Requests[own].Amount = 0);
        game.LookAgain();
        game.WaitFor("You can ask again in 20h");
    }

    [Fact]
    public void A_donation_moves_money_fund_and_ranking_together()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        game.OnAlliance(static (_, alliance) =>
        {
            foreach (var member in alliance.Member.Values) member.FundWeekly = 0;
        });
        var (cash, fund) = (UserManager.Instance.UserData!.money, Manager.AllianceData!.Fund);
        game.Press("Donations");
        game.Press("100K");
        for (var i = 0; i < 3; i++) game.Press("plus");
        game.Press("Donate", within: nameof(Panel));
        game.WaitFor("You have donated 300K");
        game.WaitUntil(() => !game.Find<TextButton>("Donate", within: nameof(Panel)).AcceptsInput, "the amount to begin anew");
        Assert.Equal((cash - 300, fund + 300, 300), (UserManager.Instance.UserData!.money, Manager.AllianceData!.Fund, Manager.Own!.FundWeekly));
        Assert.Equal(Club.ID, game.Find<RankingTable<AllianceMemberInfo>>().Items[0].ClubID);
        // New members share a limit, and nobody chooses more than the server takes.
        game.WaitFor("Left today: 200K");
        game.Press("1M");
        game.Press("plus");
        game.Press("Donate", within: nameof(Panel));
        game.WaitFor("You have donated 200K");
    }

    [Fact]
    public void Tabs_say_where_something_can_be_claimed()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        Assert.Equal([], Marked());
        Manager.DonateFund(10);
        var own = Club.ID;
        game.OnAlliance((work, alliance) => work.Get<Server.Alliance.Sponsors.SponsorBook>(alliance.ID).Rewards[own] = new() { ["RestPacks"] = 3 });
        game.LookAgain();
        Assert.Equal(["Sponsors", "Assignments"], Marked());
        Assert.NotNull(game.Find<MainMenu>().NewsOf(Page.Alliance));
        game.Press("Sponsors");
        game.Press("Claim all");
        game.Press("Claim all", within: nameof(ClaimRewardListPopup));
        game.Press("OK");
        game.Press("Assignments");
        game.Press("Claim");
        game.WaitUntil(() => Marked().Count == 0, "everything to be claimed");
        Assert.Null(game.Find<MainMenu>().NewsOf(Page.Alliance));

        List<string> Marked() => [.. game.Find<Tabs>().Choices.Where(static tab => tab.HasNotice).Select(static tab => tab.Text)];
    }

    [Fact]
    public void A_member_who_was_removed_is_told_kindly_once()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        var own = Club.ID;
        game.OnServer(work => Remove(work, own));
        game.Press("Donations");
        Manager.DonateFund(1);
        game.WaitFor("isn't in this alliance any more");
        game.Press("OK");
        game.WaitFor("Thank you for all that you did there!");
        game.Press("OK");
        game.WaitFor("Rain Delay");
        game.LookAgain();
        Assert.False(game.Shows("Thank you for all") || Club.JoinedAlliance || UserManager.Instance.AllianceCompactInfo.AllianceName is not null);
        game.Press("join_Rain Delay");
        game.WaitFor("after a day");
        game.Press("OK");
        Club.ManagerLevel = 3;
        UserManager.Instance.TellChange();
        game.Press("Found an alliance");
        Assert.False(game.Shows("Your own alliance"));
    }

    [Fact]
    public void Who_asks_to_join_is_let_in_while_he_waits()
    {
        using var game = AllianceGame.Open();
        game.OnServer(static work =>
            work.Get<AllianceData>(work.All<AllianceData>().First(static alliance => alliance.Name == "Late Cut").ID).IsPublic = false);
        game.Press("join_Late Cut");
        game.WaitFor("OK");
        game.Press("OK");
        game.WaitUntil(() => !game.Shows("Late Cut"));
        game.Press("Asia 2");
        game.WaitFor("Maiden Over");
        game.Press("join_Maiden Over");
        game.WaitFor("Cancel request");
        game.Press("Asia 1");
        Assert.True(game.Shows("Maiden Over") && game.Shows("Rain Delay"));
        game.Press("join_Rain Delay");
        game.WaitFor("Cancel that request first");
        game.Press("OK");
        IPageMenu.Current!.OpenPage(Page.Home);
        game.Clock.Advance(TimeSpan.FromMinutes(13));
        game.WaitFor("Maiden Over has accepted you");
        IPageMenu.Current!.OpenPage(Page.Alliance);
        game.WaitFor("Help today");
    }

    [Fact]
    public void Who_was_away_when_he_was_let_in_learns_it_as_he_comes_back()
    {
        using var game = AllianceGame.Open();
        game.Press("Asia 2");
        game.WaitFor("Maiden Over");
        game.Press("join_Maiden Over");
        game.WaitFor("Cancel request");
        game.Clock.Advance(TimeSpan.FromMinutes(13));
        using var back = game.StartAgain();
        back.PlayUntil(LoadSceneManager.HOME);
        back.WaitFor("Maiden Over has accepted you");
    }

    [Fact]
    public void Rewards_of_the_league_come_one_after_the_other_and_once()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        var own = Club.ID;
        game.OnAlliance((_, alliance) =>
        {
            alliance.CurrentTrophy = AllianceTrophy.SeacondPriceTrophy;
            var member = alliance.Member[own];
            member.TournamentReward = new() { HasRewardToClaim = true, Token = 20, HealthPack = 6 };
            member.OrangeTrophyRewardRecieved = 2;
        });
        game.LookAgain();
        game.WaitFor("Your alliance came second");
        game.LookAgain();
        game.Press("OK");
        game.Pass(5);
        Assert.False(game.Shows("Orange cap"));
        game.ComeHome();
        IPageMenu.Current!.OpenPage(Page.Alliance);
        game.WaitFor("Orange cap: most runs for the alliance");
        game.WaitFor("× 2");
        game.Press("OK");
        game.LookAgain();
        game.Pass(2);
        Assert.Equal((60 + 20 + 40, 5 + 6, false), (UserManager.Instance.UserData!.goldCoin, UserManager.Instance.UserData.healthPacks, game.Shows("OK")));
    }

    [Fact]
    public void A_signed_sponsor_names_the_alliance_as_it_is_called_now()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        game.LeadAlliance(applicants: 0);
        game.Press("Sponsors");
        game.Press("Sign");
        game.WaitFor("Part ways");
        Manager.UpdateAllianceInfo("Night Owls", true, true, 1, static () => { }, Assert.Fail);
        game.WaitUntil(() => game.Stage.Nodes(includeHidden: false).OfType<Game.Alliance.Sponsors.AllianceSponserCard>()
            .Any(static card => card.All<Engine.Text.Label>().Any(static label => label.Text == "Night Owls")), "the sponsor to follow");
    }

    [Fact]
    public void A_prize_is_marked_wherever_one_is_and_paid_to_whoever_is_removed()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        IPageMenu.Current!.OpenPage(Page.Home);
        game.Pass(1);
        Assert.Null(game.Find<MainMenu>().NewsOf(Page.Alliance));
        var (own, tokens) = (Club.ID, UserManager.Instance.UserData!.goldCoin);
        game.OnAlliance((work, alliance) =>
        {
            alliance.Member[own].TournamentReward = new() { HasRewardToClaim = true, Token = 20, HealthPack = 6 };
            work.Tell(new Server.Alliance.Playoffs.LeaguePlaced(alliance.Captain, alliance.ID, work.Now, 2));
        });
        game.WaitUntil(() => game.Find<MainMenu>().NewsOf(Page.Alliance) is not null, "the prize to be marked");
        game.OnAlliance((work, alliance) => new Server.Alliance.Clubhouse(work, alliance).Remove(own));
        game.WaitFor("Your rewards from the alliance");
        game.Pass(1);
        game.Picture("alliance-paid-out");
        game.WaitFor("Thank you for all that you did there!");
        game.WaitUntil(() => !game.Shows("Your rewards from the alliance"), "the reward to leave");
        game.Press("OK");
        Assert.Equal(tokens + 20, UserManager.Instance.UserData.goldCoin);
    }

    [Fact]
    public void What_still_waited_for_a_member_who_leaves_is_counted_as_it_arrives()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        var (own, tokens) = (Club.ID, UserManager.Instance.UserData!.goldCoin);
        game.OnAlliance((_, alliance) => alliance.Member[own].TournamentReward = new() { HasRewardToClaim = true, Token = 20 });
        AllianceManager.Instance.QuitAlliance();
        game.WaitFor("Your rewards from the alliance");
        Assert.Equal($"{tokens}", game.Find<CountPill>("Token").Text);
        game.Press("OK");
        game.Pass(4);
        Assert.Equal($"{tokens + 20}", game.Find<CountPill>("Token").Text);
    }

    /// <summary>Only one alliance of this channel takes newcomers at once, so its button is the main one.</summary>
    [Fact]
    public void Enter_in_the_invite_key_joins_nobody_else()
    {
        using var game = AllianceGame.Open();
        var (key, name) = ("", "");
        game.OnServer(work =>
        {
            var alliances = work.All<AllianceData>().ToList();
            foreach (var closed in alliances.Where(static alliance => alliance.Name == "Rain Delay"))
                work.Get<AllianceData>(closed.ID).AutoAccept = false;
            var hidden = alliances.First(static alliance => !alliance.IsPublic);
            (key, name) = (hidden.AllianceKey, hidden.Name);
        });
        game.Press("Asia 2");
        game.Press("Asia 1");
        game.WaitUntil(() => game.Stage.Nodes(includeHidden: false).OfType<TextButton>().Count(static button => button.Weight == ButtonWeight.Main) == 1);
        game.Type("NOSUCHKEY", into: "invite_key");
        game.Key(Key.Enter);
        game.WaitFor("OK");
        game.Press("OK");
        Assert.False(Club.JoinedAlliance);
        game.Press("invite_key");
        game.Key(Key.A, command: true);
        game.Type(key.ToLowerInvariant());
        game.Key(Key.Enter);
        game.WaitFor("Help today");
        Assert.Equal(name, Manager.AllianceData!.Name);
    }

    [Fact]
    public void The_shop_for_favour_leads_back_and_is_near_the_talk_too()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        game.Press("Donations");
        game.Press("Store");
        game.WaitFor("Back to the alliance");
        game.Press("back");
        game.WaitFor("In total");
        game.Press("chat");
        game.Pass(1);
        game.Press("Store", within: nameof(ChatContentUI));
        game.WaitFor("New packs in");
        game.Press("back");
        game.WaitFor("In total");
        // A manager who comes by himself finds the page as it always begins.
        IPageMenu.Current!.OpenPage(Page.Home);
        IPageMenu.Current.OpenPage(Page.Alliance);
        game.WaitFor("Last seen");
    }

    [Fact]
    public void A_founder_chooses_name_and_members()
    {
        using var game = TestGame.LoggedIn();
        game.OnServer(static work => work.Get<ClubData>(Club.ID).ManagerLevel = 3);
        Club.ManagerLevel = 3;
        IPageMenu.Current!.OpenPage(Page.Alliance);
        game.WaitFor("Rain Delay");
        game.Press("Found an alliance");
        game.Type("rain delay", into: "alliance_name");
        game.Picture("alliance-found");
        Found();
        game.WaitFor("Another alliance has this name.");
        game.Press("close");
        FillChannel("Asia 2");
        game.Press("Asia 2");
        game.Press("Found an alliance");
        game.Type("rain delay", into: "alliance_name");
        game.WaitFor("Another alliance has this name.");
        Assert.False(game.Find<TextButton>("Found an alliance", within: nameof(CreateAllianceUI)).AcceptsInput);
        game.Press("alliance_name");
        game.Key(Key.A, command: true);
        game.Type("Night Owls");
        Found();
        game.WaitFor("Asia 2 has just become full");
        game.Type($"Go home, {ProhibitedWords.BuiltIn.Words[0]}", into: "alliance_message");
        Found();
        game.WaitFor("Your message could hurt somebody");
        game.Picture("alliance-bad-words");
        game.Press("close");
        game.WaitFor("Drop your changes?");
        game.Press("No");
        game.Press("alliance_message");
        game.Key(Key.A, command: true);
        game.Type("Welcome!");
        // It was open when the page was opened.
        Found();
        game.WaitFor("Help today");
        Assert.Equal(("Night Owls", AllianceRole.Captain, 10), (Manager.AllianceData!.Name, Manager.Role, UserManager.Instance.UserData!.goldCoin));

        game.Press("Copy key");
        Assert.Equal(Manager.AllianceData.AllianceKey, game.Stage.Services.Desktop.ClipboardText);

        game.Clock.Advance(TimeSpan.FromMinutes(50));
        Manager.Refresh();
        game.WaitUntil(static () => Manager.AllianceData!.Member.Count == 5, "four clubs that have found it");
        game.Picture("alliance-founded");

        void FillChannel(string channel) => game.OnServer(work =>
        {
            var known = work.All<AllianceData>().First(alliance => alliance.Channel == channel);
            for (var i = 0; i < Server.Balance.AllianceRules.Settings[AllianceConfigKeys.alliancePerChannel]; i++)
            {
                var id = Guid.NewGuid();
                work.Add(id, new AllianceData { ID = id, Name = $"Alliance {i}", Channel = channel, Captain = known.Captain });
                work.Add(id, new Server.Alliance.AllianceBook { Founded = work.Now, LivedUntil = work.Now.AddYears(1) });
            }
        });

        void Found()
        {
            game.Press("Found an alliance", within: nameof(CreateAllianceUI));
            game.Press("Confirm");
        }
    }

    [Fact]
    public void A_message_that_is_refused_can_be_mended()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        game.LeadAlliance(applicants: 0);
        game.Press("edit_message");
        Write($"Go home, {ProhibitedWords.BuiltIn.Words[0]}");
        game.WaitFor("Your message could hurt somebody");
        game.Press("OK");
        Write("Go on!");
        game.WaitUntil(() => !game.Shows("Message to all members"), "the popup to close");
        Assert.Equal("Go on!", Manager.AllianceData!.Description);

        void Write(string message)
        {
            game.Press("alliance_message");
            game.Key(Key.A, command: true);
            game.Type(message);
            game.Press("Save");
        }
    }

    [Fact]
    public void A_captain_accepts_promotes_and_hands_over()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        game.LeadAlliance(applicants: 3);
        game.Press("Answer");
        // The second half of a double click isn't meant for the next club.
        for (var half = 0; half < 2; half++)
        {
            game.Stage.Nodes(includeHidden: false).OfType<TextButton>().First(static button => button.Text == "Decline").Click();
            game.WaitForAnswers();
        }
        Assert.Equal(2, Manager.AllianceData!.ToBeApproveMember.Count);
        game.Pass(0.5f);
        game.Press(game.Stage.Nodes(includeHidden: false).OfType<TextButton>().First(static button => button.Text == "Accept"));
        game.Press("Decline");
        game.WaitUntil(() => !game.Shows("They want to join"));
        Assert.Equal((11, 0), (Manager.AllianceData.Member.Count, Manager.AllianceData.ToBeApproveMember.Count));

        game.Press("Upgrade");
        game.Press("Yes");
        game.WaitFor("has reached level 2");
        game.DoubleClick(game.Find<TextButton>("Manage"), between: 0.2f);
        var next = Manager.GetmemberInfo(Manager.AllianceData!.ViceCaptain[0])!;
        game.Press(next.ManagerName);
        game.Press("Make captain");
        game.Press("Yes");
        game.WaitUntil(static () => Manager.Role == AllianceRole.Memeber);
        game.Press("Leave");
        game.Press("Yes");
        game.WaitFor("Play together");
        Assert.Null(Manager.AllianceData);
        var events = File.ReadAllText(Path.Combine(game.Folder, "analytics.txt"));
        Assert.Contains("\"Manual_Accept_Member\"", events);
        Assert.Contains("\"Member_Left\",\"allianceLevel\":2,\"donationWeekly\":", events);
    }

    [Fact]
    public void Who_becomes_vice_captain_while_he_writes_loses_no_letter_and_reads_it_afterwards()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        var own = Club.ID;
        var field = game.Find<MainMenu>().Add(new InputField());
        game.Frames(2);
        field.Focus();
        game.OnAlliance((work, alliance) => new Server.Alliance.Clubhouse(work, alliance).Promote(own));
        game.LookAgain();
        game.Pass(1);
        game.Stage.Keyboard.Type("Well played!");
        Assert.Equal("Well played!", field.Text);
        game.Stage.Keyboard.Focus(null);
        game.WaitFor("You are vice captain!");
    }

    /// <summary>Another one raises the alliance while he is asked.</summary>
    [Fact]
    public void A_leader_pays_for_no_other_level_than_he_has_agreed_to()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        game.LeadAlliance(applicants: 0);
        game.OnAlliance(static (_, alliance) => alliance.Fund = 100_000);
        game.LookAgain();
        game.Press("Upgrade");
        game.WaitFor("To level 2?");
        game.OnAlliance(static (work, alliance) => new Server.Alliance.Clubhouse(work, alliance).Rise(alliance.Captain));
        game.Press("Yes");
        game.WaitFor("has reached this level already");
        game.OnAlliance(static (_, alliance) => Assert.Equal(2, alliance.Level));
    }

    [Fact]
    public void Whoever_was_away_reads_what_has_become_of_him_in_his_alliance()
    {
        using var game = AllianceGame.Open();
        game.Join("Late Cut");
        var own = Club.ID;
        var other = "";
        game.OnAlliance((work, alliance) =>
        {
            other = work.Look<ClubData>(alliance.Captain).ManagerName;
            var house = new Server.Alliance.Clubhouse(work, alliance);
            (var leader, alliance.Captain) = (alliance.Captain, own);
            house.ReplaceCaptain(leader);
        });
        using var back = game.StartAgain();
        back.PlayUntil(LoadSceneManager.HOME);
        back.WaitFor($"so {other} leads the alliance now");
        back.Press("OK");

        // While he plays he hears it too, on any page, and what there is to answer is marked.
        back.OnAlliance((work, alliance) =>
        {
            alliance.AutoAccept = false;
            var house = new Server.Alliance.Clubhouse(work, alliance);
            house.Apply(work.All<ClubData>().First(static club => club.AllianceID == Guid.Empty).ID);
            house.Promote(own);
        });
        back.WaitFor("You are vice captain!");
        back.Picture("alliance-promoted");
        back.Press("OK");
        back.WaitUntil(() => back.Find<MainMenu>().NewsOf(Page.Alliance) is not null, "the request to be marked");
    }

    private static void Remove(Server.Data.Work work, Guid club)
    {
        var member = work.Get<ClubData>(club);
        work.Get<AllianceData>(member.AllianceID).Member.Remove(club);
        (member.AllianceID, member.JoinedAlliance, member.LastJoinedAlliance) = (Guid.Empty, false, work.Now);
        work.Add(club, new Server.Alliance.MembershipNews { RemovedFrom = "Late Cut" });
    }
}
