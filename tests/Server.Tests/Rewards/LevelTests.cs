using Newtonsoft.Json.Linq;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;
using Quendrix.Server.Ground;

namespace Quendrix.Server.Tests.Rewards;

public sealed class LevelTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_task_that_was_done_pays_once()
    {
        using var client = await server.Register();
        using var other = await server.Connect();
        await other.LogIn("device");
        var told = await Train(client);
        var done = Assert.Single(told["ManagerLevelProgressResult"]!.ToObject<List<ManagerLevelProgressResult>>()!, static task => task.rewardId != Guid.Empty);
        Assert.Equal(1, (int)(await client.Ask("GetManagerLevelUnclaimedRewardNum"))["UnclaimedRewardNum"]!);

        var claimed = (await client.Ask("ClaimManagerLevelReward", new { RewardId = done.rewardId }))["ManagerLevelClaimResult"]!
            .ToObject<ManagerLevelClaimResult>()!;
        Assert.Equal((1, 5, 150, false), (claimed.level, claimed.xp, claimed.xpRange, claimed.isLevelUp));
        Assert.Equal("error_reward_claimed", await client.Fail("ClaimManagerLevelReward", new { RewardId = done.rewardId }));
        Assert.Equal("error_reward_claimed", await other.Fail("ClaimManagerLevelReward", new { RewardId = done.rewardId }));
        Assert.Equal("error_reward_claimed", await other.Fail("ClaimManagerLevelReward", new { RewardId = Guid.Empty }));

        // The next training is asked for instead, and begins with the one that was held.
        var next = Assert.Single(await ReadTasks(client),
            static task => task.Type is >= AssistantActivityType.HoldTrainingSession1Time and <= AssistantActivityType.HoldTrainingSession4Time);
        Assert.Equal((AssistantActivityType.HoldTrainingSession2Time, 1, 2), (next.Type, next.Num, next.RequiredNum));
    }

    /// <summary>Through any door: here a building that was finished while nobody looked.</summary>
    [Fact]
    public async Task Experience_raises_the_level_and_each_level_pays()
    {
        using var before = await server.Register();
        var club = before.Login.ClubData.ID;
        server.Read(work =>
        {
            new Purse(work, work.ManagerOf(club)!).Receive(Income.Ground, new Goods { Xp = 150 + 200 + 7 });
            work.Tell(new BuildingRaised(club, Quendrix.Model.Ground.FacilityType.Field, 2));
            return 0;
        });

        using var client = await server.Connect();
        await client.LogIn("device");
        var has = client.Login.ClubData;
        Assert.Equal((3, 7, 250), (has.ManagerLevel, has.ManagerXp, has.ManagerXpRange));
        Assert.Equal(before.Login.UserData.goldCoin + 10, client.Login.UserData.goldCoin);

        // The first answer after it tells of both, the next one of nothing.
        var info = (await client.Ask("CheckFacilityReward"))["ManagerLevelInfo"]!.ToObject<ManagerLevelInfo>()!;
        Assert.Equal((3, 2), (info.Level, info.Reward.Count));
        Assert.Null((await client.Ask("CheckFacilityReward"))["ManagerLevelInfo"]);
        var tasks = await ReadTasks(client);
        Assert.Equal(["Field Level 2", "Level2", "Level3"],
            tasks.Where(static task => task.Reset == AssistantActivity.ResetType.Repeatable && task.IsClaimable).Select(static task => task.Desc).Order());
    }

    [Fact]
    public async Task Each_day_has_new_tasks_and_keeps_the_rewards_of_the_last()
    {
        using var client = await server.Register();
        await Train(client);
        await client.Ask("VisitClub");
        await client.Ask("ClaimManagerLevelReward",
            new { (await ReadTasks(client)).Find(static task => task.Type == AssistantActivityType.VisitYourClub)!.RewardId });
        server.Clock.Advance(TimeSpan.FromDays(1));

        var tasks = await ReadTasks(client);
        Assert.Single(tasks, static task => task is { Type: AssistantActivityType.VisitYourClub, IsClaimable: false });
        var trainings = tasks.FindAll(static task => task.Type == AssistantActivityType.HoldTrainingSession1Time);
        Assert.Equal([1, 0], trainings.ConvertAll(static task => task.Num));
        // What can be done at any time comes after the day's tasks, however long it stands on the list.
        Assert.Equal(AssistantActivityType.LevelUp, tasks[^1].Type);

        await client.Ask("ClaimManagerLevelReward", new { trainings[0].RewardId });
        Assert.Single(await ReadTasks(client), static task => task.Type == AssistantActivityType.HoldTrainingSession1Time);
    }

    [Fact]
    public async Task What_was_done_on_three_days_and_not_claimed_is_one_task_that_pays_thrice()
    {
        using var client = await server.Register();
        await client.Ask("VisitClub");
        for (var day = 0; day < 2; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            Assert.Equal(1, await CountRewards());
            var told = (await client.Ask("VisitClub"))["ManagerLevelProgressResult"]!.ToObject<List<ManagerLevelProgressResult>>()!;
            // The game adds what it is told to what it knows.
            Assert.Equal(await CountRewards(), 1 + told.Count(static task => task.rewardId != Guid.Empty));
        }
        server.Clock.Advance(TimeSpan.FromDays(2));

        var visit = Assert.Single(await ReadTasks(client), static task => task is { Type: AssistantActivityType.VisitYourClub, IsClaimable: true });
        Assert.Equal((15, 3), (visit.Reward["Xp"], visit.Reward["RecoveryPacks"]));
        var claimed = (await client.Ask("ClaimManagerLevelReward", new { visit.RewardId }))["ManagerLevelClaimResult"]!.ToObject<ManagerLevelClaimResult>()!;
        Assert.Equal(15, claimed.xp);
        Assert.DoesNotContain(await ReadTasks(client), static task => task is { Type: AssistantActivityType.VisitYourClub, IsClaimable: true });

        async Task<int> CountRewards() => (int)(await client.Ask("GetManagerLevelUnclaimedRewardNum"))["UnclaimedRewardNum"]!;
    }

    /// <summary>He holds three trainings a day, wins a cup reward on most, watches every other match, and builds when he may.</summary>
    [Fact]
    public void Half_a_year_of_playing_daily_never_meets_a_wall()
    {
        var levels = new List<int>();
        using var store = new Store(new GameServerOptions
        {
            Folder = Directory.CreateDirectory(Path.Combine(server.Folder, "half")).FullName, Clock = server.Clock, Seed = 1,
        });
        var club = store.Run(static work => Server.Account.Registration.Register(work, "device", "Ada", nation: null).ClubId);
        for (var day = 0; day < 182; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            levels.Add(store.Run(work => DailyLife.Live(work, club, day)));
        }

        Assert.InRange(levels[27], 4, 7);
        Assert.InRange(levels[^1], 15, 25);
        var longest = levels.GroupBy(static level => level).Max(static days => days.Count());
        Assert.InRange(longest, 7, 20);
    }

    public void Dispose() => server.Dispose();

    private static async Task<JObject> Train(TestClient client)
    {
        var players = client.Login.CricketSquadData.Players.Take(3).Select(static player => player.ID);
        return await client.Ask("GetTrainingResult", new { PlayerList = players, DrillList = new[] { "Shuttle Runs" }, IsWatchAds = false });
    }

    private static async Task<List<ManagerLevelActivityItem>> ReadTasks(TestClient client) =>
        (await client.Ask("GetManagerLevelContent"))["ManagerLevelContent"]!.ToObject<List<ManagerLevelActivityItem>>()!;
}
