using Newtonsoft.Json.Linq;
using Quendrix.Model.Cup;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Cup;

namespace Quendrix.Server.Tests.Cup;

public sealed class CupActionsTests : IDisposable
{
    private readonly TestServer server = new();

    private DateTime Now => server.Clock.GetUtcNow().UtcDateTime;

    [Fact]
    public async Task Cups_of_each_length_follow_one_another_and_one_is_always_open()
    {
        using var client = await server.Register();
        for (var minute = 0; minute < 24 * 60; minute += 7)
        {
            var cups = await GetCups(client);
            Assert.Equal(["1 Hour(s) Cup", "2 Hour(s) Cup", "4 Hour(s) Cup", "8 Hour(s) Cup"], cups.Select(static cup => cup.Name));
            Assert.All(cups, cup => Assert.True(cup.StartTime <= Now && Now < cup.EndTime, $"{cup.Name} at {Now}"));
            Assert.True(cups.Count(cup => Now < cup.EndTime.AddMinutes(-5)) >= 3);
            // Somebody leads only once somebody has played.
            Assert.All(cups, static cup => Assert.Equal(cup.LeaderPoints > 0, cup.LeaderPlace == 1));
            server.Clock.Advance(TimeSpan.FromMinutes(7));
        }
    }

    [Fact]
    public async Task Clubs_collect_points_while_nobody_looks()
    {
        using var client = await server.Register();
        var cup = (await GetCups(client))[2];
        var before = await GetBoard(client, cup.id);
        server.Clock.Advance(cup.EndTime.AddMinutes(-1) - Now);
        var after = await GetBoard(client, cup.id);

        Assert.Equal((11, 11), (before.Participants.Count, after.Participants.Count));
        Assert.True(after.Participants.Sum(static club => club.ClubPoints.MP) > before.Participants.Sum(static club => club.ClubPoints.MP));
        Assert.Equal(after.Participants.OrderByDescending(static club => club.ClubPoints.P)
            .Select(static club => club.ClubId), after.Participants.Select(static club => club.ClubId));
        Assert.Equal((1, 200), (after.PayoutSpecificationPerCup.PayoutRules[0].Rank, after.PayoutSpecificationPerCup.PayoutRules[0].Reward));
        server.Clock.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal("error_cup_over", await client.Fail("GetCupLeaderboard", new { cupId = cup.id }));
    }

    [Fact]
    public async Task Who_has_won_much_stays_in_the_news_until_midnight()
    {
        using var client = await server.Register();
        var (day, known, most) = (Now.Date, new HashSet<(Guid, DateTime)>(), 0);
        for (var i = 0; i < 60; i++)
        {
            if (Now.Date > day) (day, known) = (Now.Date, []);
            var news = (await client.Ask("GetCupLobbyInfo"))["Feed"]!.ToObject<List<CupFeedEntry>>()!
                .ConvertAll(static entry => (entry.ClubID, entry.DateTime));
            Assert.Subset(news.ToHashSet(), known);
            Assert.All(news, entry => Assert.Equal(day, entry.DateTime.Date));
            Assert.Distinct(news);
            (known, most) = ([.. news], Math.Max(most, news.Count));
            server.Clock.Advance(TimeSpan.FromMinutes(30));
        }
        Assert.InRange(most, 20, 100);
    }

    [Fact]
    public async Task In_every_match_one_club_wins_and_one_loses()
    {
        using var ada = await server.Register();
        using var bob = await server.Register("another device", "Bob");
        for (var day = 0; day < 3; day++)
        {
            foreach (var (client, hours) in new[] { (ada, 1), (bob, 1), (bob, 8) }) await Play(client, hours);
            foreach (var cup in await GetCups(ada))
            {
                CheckSums(await GetBoard(ada, cup.id));
                server.Clock.Advance(TimeSpan.FromMinutes(10));
                CheckSums(await GetBoard(ada, cup.id));
            }
            server.Clock.Advance(TimeSpan.FromHours(24));
        }

        async Task Play(TestClient client, int hours)
        {
            var cup = (await GetCups(client)).Find(cup => cup.Name[0] - '0' == hours)!.id;
            await client.Ask("RequestNewCupGame", new { cupId = cup, matchData = (await Draw(client, cup))["MatchInfo"], isSkipLiveMatch = true });
        }

        static void CheckSums(CupLeaderboard board) =>
            Assert.Equal(board.Participants.Sum(static club => club.ClubPoints.W), board.Participants.Sum(static club => club.ClubPoints.L));
    }

    [Fact]
    public async Task Opponents_fit_and_nobody_chooses_his()
    {
        using var client = await server.Register();
        var cups = await GetCups(client);
        var first = await Draw(client, cups[3].id);

        // Neither by asking again nor by looking elsewhere meanwhile.
        await Draw(client, cups[2].id);
        Assert.Equal($"{first}", $"{await Draw(client, cups[3].id)}");
        Assert.Equal(client.Login.ClubData.ID, (Guid)first["MatchInfo"]!["HomeClub"]!["ClubID"]!);
        Assert.InRange((float)first["OpponentCA"]!, (float)first["PlayerCA"]! - 10, (float)first["PlayerCA"]! + 10);
        Assert.Empty(ValidationUtil.CheckSquad(server.Read(work => work.Look<CupCampaign>(client.Login.ClubData.ID).Draws[cups[3].id].Squad)));
    }

    /// <summary>A substitute comes for him, and is as good as ever.</summary>
    [Fact]
    public async Task Who_lines_up_an_injured_weakling_doesnt_meet_weaker_opponents()
    {
        using var client = await server.Register();
        var (club, cup, lineUp, score) = (client.Login.ClubData.ID, (await GetCups(client))[3].id, 0f, 0f);
        server.Change(work =>
        {
            var squad = work.Get<SquadData>(club);
            var weakling = squad.Players.Where(player => !squad.LineUpPlayers.Contains(player)).MinBy(static player => player.CA)!;
            squad.SwapPlayers(squad.Batters[0], weakling.ID);
            (weakling.InjuryID, weakling.CA, weakling.injuryRecoveryDate) = (1, 100, Now.AddDays(9));
            Balance.Squads.Rate(squad, leagueLevel: 1);
            (lineUp, score) = (squad.AverageCAForLineup, squad.CAScore);
        });
        var draw = await Draw(client, cup);
        Assert.True((float)draw["PlayerCA"]! > score);
        Assert.True(server.Read(work => work.Look<CupCampaign>(club).Draws[cup].Strength) > lineUp + 20);

        using var again = await server.Connect();
        await again.LogIn("device");
        var match = await again.Ask("RequestNewCupGame", new { cupId = cup, matchData = draw["MatchInfo"], isSkipLiveMatch = true });
        var report = match.ToObject<CupGameReply>()!.CupMatchReportData!.MatchReportData!;
        Assert.InRange(report.homeTeam.Squad.AverageCAForLineup, lineUp + 20, float.MaxValue);
    }

    [Fact]
    public async Task No_match_begins_in_the_last_minutes_of_a_cup_nor_near_a_league_match()
    {
        using var client = await server.Register();
        var cup = (await GetCups(client))[0];
        server.Clock.Advance(cup.EndTime.AddMinutes(-4) - Now);
        Assert.Equal("error_cup_closing", await client.Fail("RequestCupOpponent", new { cupId = cup.id }));

        var match = (DateTime)(await client.Ask("GetFixture"))["MyFixture"]!.Select(static match => match["UTCTime"]!).First(time => (DateTime)time > Now)!;
        server.Clock.Advance(match.AddMinutes(-1) - Now);
        Assert.Equal("error_match_locked", await client.Fail("RequestCupOpponent", new { cupId = (await GetCups(client))[3].id }));
    }

    [Fact]
    public async Task A_match_is_played_once_and_tires_once()
    {
        using var client = await server.Register();
        var cup = (await GetCups(client))[3];
        var match = (await Draw(client, cup.id))["MatchInfo"]!;
        var game = new { cupId = cup.id, matchData = match, isSkipLiveMatch = true };
        var rival = await GetPoints((Guid)match["AwayClub"]!["ClubID"]!);
        Assert.Equal("error_cup_no_draw", await client.Fail("RequestNewCupGame", game with
        {
            matchData = JToken.FromObject(new { MatchID = Guid.NewGuid() }),
        }));

        var played = (await client.Ask("RequestNewCupGame", game))["CupMatchReportData"]!.ToObject<CupMatchReportData>()!;

        Assert.Equal("error_cup_no_draw", await client.Fail("RequestNewCupGame", game));
        var own = await GetPoints(client.Login.ClubData.ID);
        var after = await GetPoints((Guid)match["AwayClub"]!["ClubID"]!);
        Assert.Equal((rival.MP + 1, rival.L + played.CupDailyWin), (after.MP, after.L));
        Assert.Equal((1, played.CupDailyWin, 2 * played.CupDailyWin), (own.MP, own.W, own.P));
        Assert.Equal(played.CupDailyWin == 1, played.MatchReportData.WinningTeam!.Club.ID == client.Login.ClubData.ID);
        Assert.Equal(played.CupDailyWin, played.DailyCupReward[0].CurrentWin);
        Assert.InRange(played.PlayerSquad.AverageCondition, 80, 99);

        var squad = new { SquadID = client.Login.CricketSquadData.ID };
        var rested = (await client.Ask("RestorePlayerConditionToOriginal", squad))["CricketSquadData"]!.ToObject<SquadData>()!;
        Assert.Equal(100, rested.AverageCondition);
        Assert.Equal("error_cup_restored", await client.Fail("RestorePlayerConditionToOriginal", squad));

        async Task<ClubPoints> GetPoints(Guid id) => (await GetBoard(client, cup.id)).Participants.Find(club => club.ClubId == id)!.ClubPoints;
    }

    [Fact]
    public async Task Who_has_won_often_enough_is_rewarded_once_for_each_stretch()
    {
        using var client = await RegisterTireless();
        var rewards = await Win(client, 1);
        Assert.Equal("error_cup_wins", await client.Fail("ClaimDailyCupReward", new
        {
            rewardId = (await Claim(client, rewards[0], watchVideo: true)).id, watchVideo = false,
        }));
        Assert.Equal("error_reward_claimed", await client.Fail("ClaimDailyCupReward", new { rewardId = rewards[0].id, watchVideo = false }));

        // One that was earned yesterday waits.
        var earned = (await Win(client, 1))[0];
        server.Clock.Advance(TimeSpan.FromDays(1));
        await GetCups(client);
        await Claim(client, earned, watchVideo: false);
    }

    /// <summary>Twelve hours of nothing but cups.</summary>
    [Fact]
    public async Task Who_plays_cups_all_day_gets_tired_and_no_richer_than_by_some_league_matches()
    {
        using var client = await server.Register();
        var (before, refusals) = (client.Login.UserData, new HashSet<string?>());
        for (var hour = 0; hour < 12; hour++)
        {
            for (var i = 0; i < 10; i++) refusals.Add(await PlayOn(client));
            server.Clock.Advance(TimeSpan.FromHours(1));
        }
        await client.LogIn("device");

        Assert.Contains("error_cup_tired", refusals);
        Assert.InRange(client.Login.UserData.money - before.money, 50, 1250);
        Assert.InRange(client.Login.UserData.goldCoin - before.goldCoin, 0, 20);
    }

    /// <summary>Else some would soon have more than any manager can win.</summary>
    [Fact]
    public async Task Managers_who_play_much_bring_nobody_else_many_points()
    {
        using var client = await RegisterTireless();
        await Win(client, 30);
        var others = (await GetBoard(client, (await GetCups(client))[3].id)).Participants.Where(club => club.ClubId != client.Login.ClubData.ID);
        Assert.All(others, static club => Assert.InRange(club.ClubPoints.MP, 0, 15 / 2));
    }

    [Fact]
    public async Task A_cup_that_ends_leaves_its_prize_with_the_manager()
    {
        using var client = await RegisterTireless();
        await Win(client, 3);
        server.Clock.Advance(TimeSpan.FromDays(2));
        await client.LogIn("device");
        var result = (await client.Ask("GetCupLobbyInfo"))["UnClaimedRewards"]!.ToObject<List<UnclaimedCupReward>>()!.Single();

        Assert.Equal("8 Hour(s) Cup", result.CupName);
        var claimed = await client.Ask("ClaimUnclaimedReward", new { rewardId = result.RewardId });
        Assert.Equal(client.Login.UserData.money + result.Cash, (decimal)claimed["CurrentInAppItem"]!["Cash"]!);
        Assert.Equal("error_reward_claimed", await client.Fail("ClaimUnclaimedReward", new { rewardId = result.RewardId }));
    }

    public void Dispose() => server.Dispose();

    private static async Task<List<CupLobbyData>> GetCups(TestClient client) =>
        (await client.Ask("GetCupLobbyInfo"))["CupData"]!.ToObject<List<CupLobbyData>>()!;

    private static async Task<CupLeaderboard> GetBoard(TestClient client, Guid cup) =>
        (await client.Ask("GetCupLeaderboard", new { cupId = cup }))["Leaderboard"]!.ToObject<CupLeaderboard>()!;

    /// <summary>A manager whose players never tire.</summary>
    private async Task<TestClient> RegisterTireless()
    {
        using (var first = await server.Register())
            server.Read(work => work.Get<SquadData>(first.Login.ClubData.ID).Players.Sum(static player => player.Attributes["Stamina"] = 10_000));
        var client = await server.Connect();
        await client.LogIn("device");
        return client;
    }

    /// <summary>Plays in the longest cup until so many more matches are won.</summary>
    private static async Task<List<DailyCupReward>> Win(TestClient client, int wins)
    {
        var cup = (await GetCups(client))[3].id;
        while (true)
        {
            var match = (await Draw(client, cup))["MatchInfo"];
            var last = (await client.Ask("RequestNewCupGame", new
            {
                cupId = cup, matchData = match, isSkipLiveMatch = true,
            }))["CupMatchReportData"]!.ToObject<CupMatchReportData>()!;
            if (last.MatchReportData.WinningTeam!.Club.ID == client.Login.ClubData.ID && --wins == 0) return last.DailyCupReward;
        }
    }

    /// <summary>A match with all that can be had for it, doubled by videos.</summary>
    /// <returns>Why there was none, if so.</returns>
    private static async Task<string?> PlayOn(TestClient client)
    {
        foreach (var prize in (await client.Ask("GetCupLobbyInfo"))["UnClaimedRewards"]!)
            await client.Ask("ClaimUnclaimedReward", new { rewardId = prize["RewardId"] });
        var cup = (await GetCups(client))[3].id;
        var draw = await client.Try("RequestCupOpponent", new { cupId = cup });
        if (!(bool)draw["IsSuccess"]!) return (string)draw["Error"]!;
        var match = draw["CupMatchingData"]!["MatchInfo"];
        var report = (await client.Ask("RequestNewCupGame", new { cupId = cup, matchData = match, isSkipLiveMatch = true }))["CupMatchReportData"]!;
        await client.Try("RestorePlayerConditionToOriginal", new { SquadID = client.Login.CricketSquadData.ID });
        if (report["DailyCupReward"]!.FirstOrDefault()?["id"] is { } reward)
            await client.Try("ClaimDailyCupReward", new { rewardId = reward, watchVideo = true });
        return null;
    }

    private static async Task<DailyCupReward> Claim(TestClient client, DailyCupReward reward, bool watchVideo)
    {
        var before = (await client.Ask("CheckFacilityReward"))["CurrentInAppItem"]!;
        var reply = await client.Ask("ClaimDailyCupReward", new { rewardId = reward.id, watchVideo });
        Assert.Equal((decimal)before["Cash"]! + reward.Cash * (watchVideo ? 2 : 1), (decimal)reply["CurrentInAppItem"]!["Cash"]!);
        return reply["DailyCupRewardData"]!.ToObject<List<DailyCupReward>>()![0];
    }

    private static async Task<JToken> Draw(TestClient client, Guid cup) =>
        (await client.Ask("RequestCupOpponent", new { cupId = cup }))["CupMatchingData"]!;
}
