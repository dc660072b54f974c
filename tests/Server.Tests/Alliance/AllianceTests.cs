using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Model.Strings;
using Quendrix.Model.Social;
using Quendrix.Server.Account;
using Quendrix.Server.Alliance;
using Quendrix.Server.Chat;

namespace Quendrix.Server.Tests.Alliance;

/// <summary>Managers and the computer's clubs in alliances, over the wire.</summary>
public sealed class AllianceTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task A_newcomer_joins_gives_and_is_thanked()
    {
        using var ada = await server.Register();
        var alliance = await JoinFirst(ada);
        var page = await Page(ada, alliance);

        var (asking, request) = page.ItemRequestList.First(entry => entry.Value.Amount > 0);
        var before = Packs(ada.Login.UserData, request.ItemType);
        var given = (await ada.Ask("GiveItem", new { AllianceID = alliance, GiveToMemberID = asking })).ToObject<ItemGivenReply>()!;
        Assert.Equal((AllianceError.Success, 5, request.Amount - 1), (given.GiveItemSuccess, given.CurrentFavour, given.ItemRequestList[asking].Amount));
        Assert.Equal(page.AllianceMembersInfo.Find(member => member.ClubID == asking)!.ManagerName, given.ThankedBy);
        Assert.Equal(before - 1, Packs(await Account("Ada"), request.ItemType));
    }

    [Fact]
    public async Task Who_asks_for_packs_gets_some_from_the_others_in_time()
    {
        using var ada = await server.Register();
        var alliance = await JoinFirst(ada);
        var before = ada.Login.UserData.healthPacks;
        await ada.Ask("RequestItem", new { AllianceID = alliance, ItemType = InAppItemType.HealthPack });
        Assert.Equal((int)AllianceError.AlreadyRequestedItem,
            (int)(await ada.Try("RequestItem", new { AllianceID = alliance, ItemType = 0 }))["ItemRequestSuccess"]!);
        server.Clock.Advance(TimeSpan.FromHours(5));
        var request = (await Page(ada, alliance)).ItemRequestList[ada.Login.ClubData.ID];
        Assert.InRange(request.Amount, 0, 4);
        Assert.Equal(before + 5 - request.Amount, (await Account("Ada")).healthPacks);
    }

    /// <summary>However many clubs somebody makes for it: each comes by the key, gives all that it has, and leaves.</summary>
    [Fact]
    public async Task Clubs_made_to_give_bring_neither_packs_nor_a_level()
    {
        using var cleo = await Founder("Cleo");
        var (alliance, club) = (cleo.Login.ClubData.AllianceID, cleo.Login.ClubData.ID);
        var before = cleo.Login.UserData.healthPacks;
        var refusals = new HashSet<string>();
        server.Clock.Advance(TimeSpan.FromSeconds(1));
        for (var i = 0; i < 4; i++)
        {
            using var helper = await server.Register($"helper {i}", $"Helper {i}");
            await helper.Ask("JoinAllianceWithKey", new { (await Page(cleo, alliance)).Alliance.AllianceKey });
            for (var pack = 0; pack < 3; pack++)
            {
                await Count(cleo, "RequestItem", new { AllianceID = alliance, ItemType = InAppItemType.HealthPack });
                await Count(helper, "GiveItem", new { AllianceID = alliance, GiveToMemberID = club });
            }
            await Count(helper, "DonateFund", new { AllianceID = alliance, Fund = 300 });
            await helper.Ask("QuitAlliance", new { AllianceID = alliance });
        }
        Assert.Equal(["error_alliance_asked", "error_alliance_newcomer", "error_alliance_request_over"], refusals.Order());
        Assert.Equal(300, (await Page(cleo, alliance)).Alliance.Fund);
        await cleo.Ask("DonateFund", new { AllianceID = alliance, Fund = 600 });

        using var ben = await server.Register("ben", "Ben");
        await ben.Ask("JoinAllianceWithKey", new { (await Page(cleo, alliance)).Alliance.AllianceKey });
        server.Clock.Advance(TimeSpan.FromDays(3));
        await ben.Ask("DonateFund", new { AllianceID = alliance, Fund = 600 });
        Assert.Equal(before + 5, (await Account("Cleo")).healthPacks);

        async Task Count(TestClient who, string action, object values)
        {
            if ((string?)(await who.Try(action, values))["Error"] is { } error) refusals.Add(error);
        }
    }

    [Fact]
    public async Task A_months_absence_is_caught_up()
    {
        using var ada = await server.Register();
        var alliance = await JoinFirst(ada);
        var before = (await Page(ada, alliance)).Alliance;
        server.Clock.Advance(TimeSpan.FromDays(30));
        var after = (await Page(ada, alliance)).Alliance;
        Assert.True(after.Level > before.Level, $"They donated {after.Fund} and stayed on level {after.Level}.");
        Assert.All(after.Member.Values, static member => Assert.InRange(member.FundWeekly, 0, member.FundGiving));
    }

    /// <summary>Each role does what it mayn't, or does it too late.</summary>
    [Fact]
    public async Task Whatever_breaks_a_rule_changes_nothing()
    {
        using var cleo = await Founder("Cleo");
        using var ben = await server.Register("ben", "Ben");
        using var dan = await server.Register("dan", "Dan");
        var alliance = cleo.Login.ClubData.AllianceID;
        await ben.Ask("JoinAlliance", new { AllianceID = alliance });
        await dan.Ask("JoinAlliance", new { AllianceID = alliance });
        await cleo.Ask("AcceptAllianceMember", new { AllianceID = alliance, ClubMemberID = ben.Login.ClubData.ID, Accept = true });
        var before = JObject.FromObject((await Page(cleo, alliance)).Alliance).ToString();

        await Refuse(ben, "error_alliance_leaders_only", "AcceptAllianceMember", new { ClubMemberID = dan.Login.ClubData.ID, Accept = true });
        await Refuse(ben, "error_alliance_leaders_only", "KickAllianceMember", new { ClubMemberID = cleo.Login.ClubData.ID });
        await Refuse(ben, "error_alliance_leaders_only", "UpgradeAlliance");
        await Refuse(ben, "error_alliance_captain_only", "PromoteCaptain", new { ClubMemberID = ben.Login.ClubData.ID });
        await Refuse(ben, "error_alliance_captain_only", "DissolveAlliance");
        await Refuse(ben, "error_cash", "DonateFund", new { Fund = 2_000_000 });
        await Refuse(ben, "error_alliance_donation", "DonateFund", new { Fund = -5 });
        await Refuse(ben, "error_alliance_favour", "BuyAllianceItem", new { ItemType = InAppItemType.Token, Amount = 1 });
        await Refuse(dan, "error_alliance_not_in", "DonateFund", new { Fund = 1 });
        await Refuse(dan, "cant_join_al_case_have_join_request", "JoinAlliance");
        await Refuse(cleo, "error_alliance_joined", "JoinAlliance");
        await Refuse(cleo, "error_alliance_captain_stays", "QuitAlliance");
        await Refuse(cleo, "error_alliance_not_alone", "DissolveAlliance");
        await Refuse(cleo, "error_alliance_no_request", "AcceptAllianceMember", new { ClubMemberID = ben.Login.ClubData.ID, Accept = true });
        await Refuse(cleo, "error_alliance_role_changed", "DemoteViceCaptain", new { ClubMemberID = ben.Login.ClubData.ID });
        await Refuse(cleo, "error_alliance_role_changed", "KickAllianceMember", new { ClubMemberID = cleo.Login.ClubData.ID });
        await Refuse(cleo, "error_alliance_fund", "UpgradeAlliance");
        await Refuse(cleo, "error_alliance_name_letters", "UpdateAlliance", new
        {
            AllianceName = "Lions!", Public = true, AutoAccept = true, AutoAcceptLevel = 0,
        });
        await Refuse(cleo, "error_alliance_message_words", "ChangeAllianceDescription",
            new { RecuitmentMessage = $"Hello {ProhibitedWords.BuiltIn.Words[0]}" });
        Assert.Equal(before, JObject.FromObject((await Page(cleo, alliance)).Alliance).ToString());

        async Task Refuse(TestClient who, string reason, string action, object? values = null)
        {
            var request = JObject.FromObject(values ?? new { });
            request["AllianceID"] = alliance;
            Assert.Equal(reason, await who.Fail(action, request));
        }
    }

    [Fact]
    public async Task Who_is_declined_or_removed_is_told_once_and_can_do_nothing_there()
    {
        using var cleo = await Founder("Cleo");
        using var ben = await server.Register("ben", "Ben");
        var alliance = cleo.Login.ClubData.AllianceID;
        var key = (await Page(cleo, alliance)).Alliance.AllianceKey;
        await ben.Ask("JoinAlliance", new { AllianceID = alliance });
        await cleo.Ask("AcceptAllianceMember", new { AllianceID = alliance, ClubMemberID = ben.Login.ClubData.ID, Accept = false });
        var declined = await ben.Ask("GetClubAllianceData");
        Assert.Equal(("Cleos XI", null), ((string?)declined["DeclinedBy"], (string?)declined["RemovedFrom"]));
        Assert.Null((await ben.Ask("GetClubAllianceData"))["DeclinedBy"]);

        Assert.Equal("error_alliance_key", await ben.Fail("JoinAllianceWithKey", new { AllianceKey = "" }));
        await ben.Ask("JoinAllianceWithKey", new { AllianceKey = key.ToLowerInvariant() });
        await cleo.Ask("PromoteViceCaptain", new { AllianceID = alliance, ClubMemberID = ben.Login.ClubData.ID });
        await cleo.Ask("KickAllianceMember", new { AllianceID = alliance, ClubMemberID = ben.Login.ClubData.ID });

        Assert.Equal("error_alliance_not_in", await ben.Fail("UpgradeAlliance", new { AllianceID = alliance }));
        Assert.Equal("Cleos XI", (string?)(await ben.Ask("GetClubAllianceData"))["RemovedFrom"]);
        Assert.Null((await ben.Ask("GetClubAllianceData"))["RemovedFrom"]);
        Assert.Equal("cant_join_al_case_leave_penalty", await ben.Fail("JoinAllianceWithKey", new { AllianceKey = key }));
        Assert.Empty((await Page(cleo, alliance)).Alliance.ViceCaptain);

        server.Clock.Advance(TimeSpan.FromDays(1.1));
        Assert.Equal("error_alliance_key", await ben.Fail("JoinAllianceWithKey", new { AllianceKey = key }));
        key = (await Page(cleo, alliance)).Alliance.AllianceKey;
        await cleo.Ask("DissolveAlliance", new { AllianceID = alliance });
        Assert.Equal("error_alliance_key", await ben.Fail("JoinAllianceWithKey", new { AllianceKey = key }));
        Assert.Equal("error_alliance_gone", await ben.Fail("JoinAlliance", new { AllianceID = alliance }));
    }

    [Fact]
    public async Task Managers_who_ask_stand_before_the_computers_clubs_and_learn_that_they_are_in()
    {
        using var cleo = await Founder("Cleo");
        using var ben = await server.Register("ben", "Ben");
        var alliance = cleo.Login.ClubData.AllianceID;
        server.Clock.Advance(TimeSpan.FromHours(1));
        await Page(cleo, alliance);
        await ben.Ask("JoinAlliance", new { AllianceID = alliance });
        var applicants = (await Page(cleo, alliance)).AllianceMembersInfo.Select(static club => club.ClubID).Except([cleo.Login.ClubData.ID]).ToList();
        Assert.Equal((5, ben.Login.ClubData.ID), (applicants.Count, applicants[0]));
        await cleo.Ask("AcceptAllianceMember", new { AllianceID = alliance, ClubMemberID = ben.Login.ClubData.ID, Accept = true });
        Assert.Equal("Cleos XI", (string?)(await ben.Ask("GetClubAllianceData"))["AcceptedBy"]);
        Assert.Null((await ben.Ask("GetClubAllianceData"))["AcceptedBy"]);
    }

    [Fact]
    public async Task Nobody_asks_the_newcomer_for_packs_before_he_has_come()
    {
        using var ada = await server.Register();
        // Where somebody waits for packs already, nobody else asks.
        server.Change(static work => Alliances.All(work).ForEach(alliance => work.Get<AllianceBook>(alliance.ID).Requests.Clear()));
        var alliance = await JoinFirst(ada);
        var said = server.Read(work => work.Look<ChatHistory>(alliance).Messages.ConvertAll(static message => message.MessageType));
        Assert.InRange(said.LastIndexOf(ChatMessageType.MemberJoinedNotification), 0, said.LastIndexOf(ChatMessageType.MemberItemRequestedNotification) - 1);
    }

    [Fact]
    public async Task A_founder_is_found_by_others_and_the_name_is_his()
    {
        using var cleo = await Founder("Cleo");
        using var ben = await server.Register("ben", "Ben");
        Promote("Ben");
        using var again = await server.Connect();
        await again.LogIn("ben");
        var taken = await again.Try("CreateAlliance", Charter("cleos  XI".Replace("  ", " ")));
        Assert.Equal((int)AllianceError.DupplicateName, (int)taken["AllianceError"]!);

        using var back = await server.Connect();
        await back.LogIn("Cleo");
        server.Clock.Advance(TimeSpan.FromHours(1));
        var waiting = (await Page(back, back.Login.ClubData.AllianceID)).Alliance.ToBeApproveMember;
        Assert.Equal(4, waiting.Count);
        await back.Ask("AcceptAllianceMember", new { back.Login.ClubData.AllianceID, ClubMemberID = waiting[0], Accept = true });
        await back.Ask("AcceptAllianceMember", new { back.Login.ClubData.AllianceID, ClubMemberID = waiting[1], Accept = false });
        var now = (await Page(back, back.Login.ClubData.AllianceID)).Alliance;
        Assert.Equal((2, 2), (now.Member.Count, now.ToBeApproveMember.Count));
    }

    [Fact]
    public async Task A_captain_who_stays_away_is_replaced_when_a_member_comes()
    {
        using var cleo = await Founder("Cleo");
        using var ben = await server.Register("ben", "Ben");
        var alliance = cleo.Login.ClubData.AllianceID;
        await ben.Ask("JoinAllianceWithKey", new { (await Page(cleo, alliance)).Alliance.AllianceKey });
        server.Clock.Advance(TimeSpan.FromDays(6));
        Assert.Null((await ben.Ask("CheckDemoteMember", new { AllianceID = alliance }))["AlliancePromoteMember"]);
        server.Clock.Advance(TimeSpan.FromDays(2));
        await ben.LogIn("ben");
        Assert.Equal("Ben", (string?)(await ben.Ask("CheckDemoteMember", new { AllianceID = alliance }))["AlliancePromoteMember"]!["ManagerName"]);
        Assert.Equal(AllianceRole.Memeber, (await Page(cleo, alliance)).Alliance.GetRole(cleo.Login.ClubData.ID));
        Assert.Equal("Ben", (string?)(await cleo.Ask("GetClubAllianceData"))["ReplacedBy"]);
        Assert.Null((await cleo.Ask("GetClubAllianceData"))["ReplacedBy"]);
    }

    /// <summary>Anybody can make clubs by the hundred, and every member's game is told of each that waits.</summary>
    [Fact]
    public async Task Only_so_many_wait_for_an_alliance_but_friends_come_in_by_their_key()
    {
        using var cleo = await Founder("Cleo");
        using var ben = await server.Register("ben", "Ben");
        var alliance = cleo.Login.ClubData.AllianceID;
        server.Change(work =>
        {
            var strangers = Server.World.Neighbours.Of(work).Where(neighbour => !work.Look<ClubData>(neighbour.Club).JoinedAlliance).Take(50).ToList();
            foreach (var stranger in strangers) new Clubhouse(work, work.Get<AllianceData>(alliance)).Apply(stranger.Club);
        });
        Assert.Equal("error_alliance_requests_full", await ben.Fail("JoinAlliance", new { AllianceID = alliance }));
        await ben.Ask("JoinAllianceWithKey", new { (await Page(cleo, alliance)).Alliance.AllianceKey });
    }

    /// <summary>He could remove the founder, and spend what the others have given.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_stranger_who_finds_the_captain_away_doesnt_lead(bool areOthersThere)
    {
        using var cleo = await Founder("Cleo");
        var alliance = cleo.Login.ClubData.AllianceID;
        var key = (await Page(cleo, alliance)).Alliance.AllianceKey;
        if (areOthersThere)
        {
            server.Change(work => new Clubhouse(work, work.Get<AllianceData>(alliance))
                .Admit(Server.World.Neighbours.Of(work).First(neighbour => !work.Look<ClubData>(neighbour.Club).JoinedAlliance).Club));
        }
        server.Clock.Advance(TimeSpan.FromDays(8));
        using var eve = await server.Register("eve", "Eve");
        await eve.Ask("JoinAllianceWithKey", new { AllianceKey = key });
        await eve.Ask("CheckDemoteMember", new { AllianceID = alliance });
        Assert.Equal(AllianceRole.Memeber, (await Page(eve, alliance)).Alliance.GetRole(eve.Login.ClubData.ID));
    }

    /// <summary>A founder goes on holiday; a club of the computer's has given most.</summary>
    [Fact]
    public async Task Managers_who_come_lead_before_the_computers_clubs()
    {
        using var cleo = await Founder("Cleo");
        using var ben = await server.Register("ben", "Ben");
        using var dan = await server.Register("dan", "Dan");
        var (alliance, own, friend) = (cleo.Login.ClubData.AllianceID, ben.Login.ClubData.ID, dan.Login.ClubData.ID);
        var key = (await Page(cleo, alliance)).Alliance.AllianceKey;
        await ben.Ask("JoinAllianceWithKey", new { AllianceKey = key });
        await dan.Ask("JoinAllianceWithKey", new { AllianceKey = key });
        var bot = Guid.Empty;
        server.Change(work =>
        {
            bot = Server.World.Neighbours.Of(work).First(neighbour => !work.Look<ClubData>(neighbour.Club).JoinedAlliance).Club;
            new Clubhouse(work, work.Get<AllianceData>(alliance)).Admit(bot);
            var members = work.Get<AllianceData>(alliance);
            (members.Member[bot].FundGiving, members.Member[friend].FundGiving) = (90_000, 5_000);
            members.ViceCaptain.Add(bot);
        });
        for (var day = 0; day < 8; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            await ben.LogIn("ben");
        }
        await dan.LogIn("dan");
        await dan.Ask("CheckDemoteMember", new { AllianceID = alliance });
        Assert.Equal(own, (await Page(dan, alliance)).Alliance.Captain);
        Assert.Equal((int)AllianceRole.Captain, (int?)(await ben.Ask("GetClubAllianceData"))["NewRole"]);
        // He reads of it as of something new.
        server.Change(work => Assert.NotEqual(own, work.Look<ChatHistory>(alliance).Messages[^1].MemberID));

        // Where the computer leads, whoever has just come doesn't take over.
        server.Change(work =>
        {
            work.Get<AllianceData>(alliance).Captain = bot;
            work.Get<AllianceBook>(alliance).Joined[own] = work.Now;
            work.Get<AllianceBook>(alliance).Joined[friend] = work.Now;
        });
        await ben.Ask("CheckDemoteMember", new { AllianceID = alliance });
        Assert.Equal(bot, (await Page(ben, alliance)).Alliance.Captain);
        server.Clock.Advance(TimeSpan.FromDays(7));
        await dan.LogIn("dan");
        await ben.LogIn("ben");
        await dan.Ask("CheckDemoteMember", new { AllianceID = alliance });
        Assert.Equal(own, (await Page(dan, alliance)).Alliance.Captain);
    }

    [Fact]
    public async Task What_members_have_done_together_stays_when_one_goes()
    {
        using var cleo = await Founder("Cleo");
        var alliance = cleo.Login.ClubData.AllianceID;
        server.Change(work =>
        {
            foreach (var neighbour in Server.World.Neighbours.Of(work).Where(one => work.Look<ClubData>(one.Club).AllianceID == Guid.Empty).Take(5).ToList())
                new Clubhouse(work, work.Get<AllianceData>(alliance)).Admit(neighbour.Club);
        });
        Assert.Equal(0, await Count());
        server.Clock.Advance(TimeSpan.FromDays(3));
        await cleo.LogIn("Cleo");
        var done = await Count();
        Assert.NotEqual(0, done);
        var members = (await Page(cleo, alliance)).Alliance.Member.Keys.Where(club => club != cleo.Login.ClubData.ID).ToList();
        foreach (var member in members) await cleo.Ask("KickAllianceMember", new { AllianceID = alliance, ClubMemberID = member });
        Assert.Equal(done, await Count());

        async Task<int> Count() => (int)(await cleo.Ask("GetAllianceAssignmentContent", new { AllianceID = alliance }))
            .SelectToken("$..GroupAssignments[0].Number")!;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Who_goes_takes_along_what_waited_for_him(bool isRemoved)
    {
        using var cleo = await Founder("Cleo");
        using var ben = await server.Register("ben", "Ben");
        var (alliance, club) = (cleo.Login.ClubData.AllianceID, ben.Login.ClubData.ID);
        await ben.Ask("JoinAllianceWithKey", new { (await Page(cleo, alliance)).Alliance.AllianceKey });
        server.Change(work =>
        {
            var member = work.Get<AllianceData>(alliance).Member[club];
            member.TournamentReward = new() { HasRewardToClaim = true, Token = 30, HealthPack = 4 };
            (member.OrangeTrophyRewardRecieved, member.PurpleTrophyRewardRecieved) = (1, 1);
            work.GetOrAdd<Server.Alliance.Sponsors.SponsorBook>(alliance).Rewards[club] = new() { ["RestPacks"] = 3 };
        });
        var before = await Account("Ben");
        using var captain = await server.Connect();
        await captain.LogIn("Cleo");
        using var member = await server.Connect();
        await member.LogIn("ben");
        if (isRemoved) await captain.Ask("KickAllianceMember", new { AllianceID = alliance, ClubMemberID = club });
        else await member.Ask("QuitAlliance", new { AllianceID = alliance });
        var after = await Account("Ben");
        Assert.Equal((70, 4, 3), (after.goldCoin - before.goldCoin, after.healthPacks - before.healthPacks, after.recoveryPacks - before.recoveryPacks));
        using var again = await server.Connect();
        await again.LogIn("ben");
        var news = (await again.Ask("GetClubAllianceData")).ToObject<ClubAllianceReply>()!;
        Assert.Equal((new Goods { Tokens = 70, HealthPacks = 4, RestPacks = 3 }, isRemoved ? "Cleos XI" : null), (news.PaidOut, news.RemovedFrom));
    }

    [Fact]
    public async Task An_invite_key_takes_the_place_of_a_request_to_the_same_alliance()
    {
        using var dan = await Founder("Dan");
        var other = (await Page(dan, dan.Login.ClubData.AllianceID)).Alliance.AllianceKey;
        using var cleo = await Founder("Cleo");
        using var ben = await server.Register("ben", "Ben");
        var alliance = cleo.Login.ClubData.AllianceID;
        await ben.Ask("JoinAlliance", new { AllianceID = alliance });
        Assert.Equal("cant_join_al_case_have_join_request", await ben.Fail("JoinAllianceWithKey", new { AllianceKey = other }));
        await ben.Ask("JoinAllianceWithKey", new { (await Page(cleo, alliance)).Alliance.AllianceKey });
        var page = (await Page(cleo, alliance)).Alliance;
        Assert.Equal((true, false), (page.Member.ContainsKey(ben.Login.ClubData.ID), page.ToBeApproveMember.Contains(ben.Login.ClubData.ID)));
        Assert.Null((await ben.Ask("GetClubAllianceData"))["AcceptedBy"]);
    }

    [Fact]
    public async Task Favour_buys_packs_up_to_the_days_limit()
    {
        using var ada = await server.Register();
        var alliance = await JoinFirst(ada);
        server.Read(work => work.Get<AllianceData>(alliance).Member[ada.Login.ClubData.ID].Favour = 100);
        using var back = await server.Connect();
        await back.LogIn("device");
        var tokens = back.Login.UserData.goldCoin;
        var shop = (await back.Ask("BuyAllianceItem", new { ItemType = InAppItemType.Token, Amount = 2 })).ToObject<AllianceShopReply>()!;
        Assert.Equal((0, 2), (shop.CurrentFavour, shop.AllianceShopPurchaseAmount[InAppItemType.Token]));
        Assert.Equal("error_alliance_shop_limit", await back.Fail("BuyAllianceItem", new { ItemType = InAppItemType.Token, Amount = 1 }));
        Assert.Equal("error_alliance_shop_limit", await back.Fail("BuyAllianceItem", new { ItemType = InAppItemType.Token, Amount = int.MaxValue }));
        Assert.Equal(tokens + 10, (await Account("Ada")).goldCoin);
    }

    /// <summary>Between two seasons they wait, and so do captains who stayed away.</summary>
    [Fact]
    public async Task Caps_are_paid_once_and_while_a_season_runs()
    {
        using var ada = await server.Register();
        var alliance = await JoinFirst(ada);
        server.Change(work => work.Get<AllianceData>(alliance).Member[ada.Login.ClubData.ID].OrangeTrophyRewardRecieved = 2);
        using var back = await server.Connect();
        await back.LogIn("device");
        Assert.True(back.Login.AllianceNotificationInfo.IsRewardAvailable);
        var end = (DateTime)(await back.Ask("GetLeagueStatus"))["LeagueStatus"]!["LeagueEndTimeStamp"]!;
        server.Clock.Advance(end.AddMinutes(4) - server.Clock.GetUtcNow().UtcDateTime);
        Assert.Equal("opens_in_season", await back.Fail("ClaimOrangeTrophy", new { AllianceID = alliance }));
        Assert.Equal("cannot_modify_club_message", await back.Fail("CheckDemoteMember", new { AllianceID = alliance }));

        server.Clock.Advance(TimeSpan.FromHours(1));
        await back.Ask("ClaimOrangeTrophy", new { AllianceID = alliance });
        Assert.Equal("error_reward_claimed", await back.Fail("ClaimOrangeTrophy", new { AllianceID = alliance }));
    }

    private static int Packs(UserData user, InAppItemType type) => type switch
    {
        InAppItemType.HealthPack => user.healthPacks,
        InAppItemType.MoralePack => user.moralePacks,
        _ => user.recoveryPacks,
    };

    private static async Task<AlliancePageReply> Page(TestClient client, Guid alliance) =>
        (await client.Ask("GetAlliance", new { AllianceID = alliance })).ToObject<AlliancePageReply>()!;

    private static async Task<Guid> JoinFirst(TestClient client)
    {
        var channel = (await client.Ask("GetAvailableChannel"))["AvailableChannel"]![0]!["Name"];
        var list = (await client.Ask("GetAllianceMember", new { ChannelName = channel })).ToObject<AllianceListReply>()!.AllianceList;
        Assert.All(list, static alliance => Assert.Equal("", alliance.AllianceKey));
        var open = list.First(static alliance => alliance is { AutoAccept: true, MinManagerLevelToJoin: <= 1, Member.Count: < 20 });
        var reply = (await client.Ask("JoinAlliance", new { AllianceID = open.ID })).ToObject<AllianceReply>()!;
        Assert.True(reply.ClubData!.JoinedAlliance);
        return open.ID;
    }

    private static object Charter(string name) => new
    {
        ChannelName = "World 1", AllianceName = name, Avatar = "C", Description = "Come in!", IsPublic = true, AutoAccept = false, AutoAcceptLevel = 0,
    };

    private async Task<UserData> Account(string manager) =>
        await Task.FromResult(server.Read(work => work.All<ManagerAccount>().First(account => account.User.Name == manager).User));

    private void Promote(string manager) => server.Read(work =>
    {
        var account = work.Get<ManagerAccount>(work.All<ManagerAccount>().First(one => one.User.Name == manager).User.ID);
        account.User.goldCoin = 100;
        return work.Get<ClubData>(account.ClubId).ManagerLevel = 9;
    });

    private async Task<TestClient> Founder(string manager)
    {
        using (await server.Register(manager, manager)) Promote(manager);
        var client = await server.Connect();
        await client.LogIn(manager);
        await client.Ask("CreateAlliance", Charter($"{manager}s XI"));
        await client.LogIn(manager);
        return client;
    }
}
