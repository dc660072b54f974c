using Newtonsoft.Json.Linq;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using Quendrix.Model.Wire;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Training;

/// <summary>Trainings and the sponsors' offers, as asked for by games that may lie.</summary>
public sealed class TrainingActionsTests : IDisposable
{
    private static readonly string[] Drills = ["Defence Batting", "Chase Balls", "Partner Bowling"];

    private readonly TestServer server = new();

    [Fact]
    public async Task All_that_players_gain_comes_from_a_drill_and_costs_condition()
    {
        using var client = await server.Register();
        var before = client.Login.CricketSquadData;
        var reply = await Train(client);
        var (after, players) = (reply.TrainingResult.Squad, reply.TrainingResult.PlayerResult);

        Assert.All(after.Players, static player => Assert.Equal(100 - 6.75f, player.Condition));
        Assert.Equal(1, after.TrainingCount);
        Assert.True(players.Sum(static player => player.AttributeGained.Count) > 10);
        foreach (var drill in reply.TrainingResult.DrillResult)
            Assert.Equal(drill.AttributeGained.Sum(static gain => gain.GainedPoint),
                players.SelectMany(static player => player.AttributeGained).Where(gain => gain.DrillName == drill.DrillName)
                    .Sum(static gain => gain.GainedPoint));
        foreach (var result in players)
        {
            var (old, now) = (before.GetPlayerData(result.PlayerID)!, after.GetPlayerData(result.PlayerID)!);
            // At level 1 a skill of 40 is worth 50 percent.
            Assert.Equal(result.AttributeGained.Sum(static gain => gain.GainedPoint) * 0.8f, now.CA - old.CA, 0.01);
        }
    }

    /// <summary>
    /// One point is left to be an all-rounder's half: fifty times the easiest drill costs as much as four hard trainings.
    /// </summary>
    [Fact]
    public async Task Nobody_learns_a_role_by_warming_up()
    {
        using var client = await server.Register();
        var squad = client.Login.CricketSquadData;
        var player = squad.Players.Find(static player => player.Role == "BT")!.ID;
        await client.Ask("TrainRole", new { SquadID = squad.ID, PlayerID = player, Role = "AR", Pause = false });
        for (var i = 0; i < 50; i++) squad = (await Train(client, ["Warm Up"], [player])).TrainingResult.Squad;
        Assert.InRange(squad.GetPlayerData(player)!.RoleTrainingProgress, 2, 25);
    }

    [Fact]
    public async Task One_training_a_day_can_bring_twice_as_much()
    {
        using var client = await server.Register();
        var boosted = await Train(client, isWatchAds: true);
        Assert.All(boosted.TrainingResult.DrillResult.SelectMany(static drill => drill.AttributeGained), static gain => Assert.Equal(0, gain.GainedPoint % 2));
        Assert.Equal("error_no_more_videos", await client.Fail("GetTrainingResult", Request(client, isWatchAds: true)));
        server.Clock.Advance(TimeSpan.FromDays(1));
        await client.LogIn("device");
        await Train(client, isWatchAds: true);
    }

    [Fact]
    public async Task Wrong_requests_cost_nothing()
    {
        using var client = await LogInWith(static squad =>
        {
            squad.Players[0].Condition = 29;
            (squad.Players[1].InjuryID, squad.Players[1].injuryRecoveryDate) = (1, new DateTime(2040, 1, 1));
        });
        var players = client.Login.CricketSquadData.Players.ConvertAll(static player => player.ID);
        var before = await ReadSquad(client);

        Assert.Equal("error_training_tired", await Fail([players[0], players[2]], Drills));
        Assert.Equal("error_training_injured", await Fail([players[1], players[2]], Drills));
        Assert.Equal("error_squad_players", await Fail([Guid.NewGuid(), players[2]], Drills));
        await Fail([players[2], players[2]], Drills);
        await Fail([], Drills);
        await Fail([players[2]], []);
        await Fail([players[2]], ["Sleeping"]);
        await Fail([players[2]], ["Gym", "Gym", "Gym", "Gym", "Gym"]);
        Assert.True(JToken.DeepEquals(before, await ReadSquad(client)));

        Task<string> Fail(Guid[] playerList, string[] drillList) =>
            client.Fail("GetTrainingResult", new { PlayerList = playerList, DrillList = drillList, IsWatchAds = true });
    }

    [Fact]
    public async Task Nobody_trains_during_a_match()
    {
        using var client = await server.Register();
        var club = client.Login.ClubData;
        var match = server.Read(work => work.Look<Schedule>(club.LeagueID).Matches.Find(match => match.IsOf(club.ID)))!;
        using var later = await server.Connect();
        await later.LogIn("device");
        server.Clock.SetUtcNow(match.Time);
        Assert.Equal("error_match_locked", await later.Fail("GetTrainingResult", Request(later)));
        Assert.Equal("error_match_locked", await later.Fail("SpeedUpRestCycle", new { SquadID = later.Login.CricketSquadData.ID }));
    }

    [Fact]
    public async Task Who_learns_a_role_or_speciality_gets_it_by_training()
    {
        using var client = await LogInWith(static squad =>
        {
            var (one, other) = (squad.Players[0], squad.Players[1]);
            (one.Role, one.IsTrainingRole, one.CurrentRoleTraining, one.RoleTrainingProgress) = ("BT", true, "AR", 46);
            (other.IsTrainingSpeciality, other.CurrentSpecialityTraining) = (true, CricketSpeciality.CATCHER);
            other.SpecialityTrainingProgress = 46;
        });
        await Train(client);
        var result = (await Train(client)).TrainingResult;
        Assert.Contains(result.PlayerResult[0].AttributeGained, static gain => gain is { TrainingType: TrainingType.Role, IsDone: true });
        Assert.Equal(("AR", false), (result.Squad.Players[0].Role, result.Squad.Players[0].IsTrainingRole));
        Assert.Equal((CricketSpeciality.CATCHER, false), (result.Squad.Players[1].SpecialityID, result.Squad.Players[1].IsTrainingSpeciality));
    }

    [Fact]
    public async Task Trainings_earn_bonuses_by_what_they_train()
    {
        using var client = await server.Register();
        for (var i = 0; i < 3; i++) await client.Ask("GetTrainingResult", Request(client, "Bowling Relay", "Partner Bowling"));
        var bonuses = (await client.Ask("GetTrainingBonus", new { SquadID = client.Login.CricketSquadData.ID })).ToObject<TrainingBonusReply>()!.TrainingBonus;
        Assert.Equal(["Batting", "Bowling", "Fielding", "Fitness"], bonuses.Keys);
        Assert.Equal((0, 1), (bonuses["Batting"].Bonus, bonuses["Bowling"].Bonus));
        Assert.InRange(bonuses["Bowling"].PercentXP, 1, 99);
    }

    [Fact]
    public async Task Sponsors_keep_their_offer_until_it_is_claimed_once()
    {
        using var client = await server.Register();
        for (var i = 0; i < 2; i++) Assert.False((await Train(client)).TrainingResult.Squad.TrainingRewardReadyToClaimed);
        Assert.Equal("error_reward_claimed", await client.Fail("GetTrainingReward"));
        Assert.True((await Train(client)).TrainingResult.Squad.TrainingRewardReadyToClaimed);

        var offer = await GetOffer();
        await client.Ask("WatchTrainingRewardAds", new { Step = 1 });
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(offer, await GetOffer());
        Assert.Equal(3, offer.Select(static reward => reward.Reward).Distinct().Count());

        await client.Fail("ClaimTrainingReward", new { Reward = offer[0] with { Amount = 1_000_000 } });
        await client.Fail("WatchTrainingRewardAds", new { Step = 1 });
        server.OfferVideo(client);
        await client.Ask("WatchTrainingRewardAds", new { Step = 2 });
        server.OfferVideo(client);
        await client.Fail("WatchTrainingRewardAds", new { Step = 3 });

        // Matches may have paid meanwhile.
        await client.LogIn("device");
        var own = client.Login.UserData;
        var claimed = (await client.Ask("ClaimTrainingReward", new { Reward = offer[0] })).ToObject<ServerReply>()!;
        own.ClaimReward(offer[0].Reward, 3 * offer[0].Amount);
        Assert.Equal(own.ItemCounts, claimed.CurrentInAppItem);
        Assert.Equal((0, false), (claimed.CricketSquadData!.TrainingCount, claimed.CricketSquadData.TrainingRewardReadyToClaimed));
        Assert.Equal("error_reward_claimed", await client.Fail("ClaimTrainingReward", new { Reward = offer[0] }));

        async Task<List<TrainingReward>> GetOffer() => (await client.Ask("GetTrainingReward")).ToObject<TrainingRewardsReply>()!.TrainingReward;
    }

    [Fact]
    public async Task Packs_bring_the_next_rest_forward()
    {
        using var client = await server.Register();
        var squad = new { SquadID = client.Login.CricketSquadData.ID };
        Assert.Equal("error_nobody_tired", await client.Fail("SpeedUpRestCycle", squad));
        await Train(client);
        var reply = (await client.Ask("SpeedUpRestCycle", squad)).ToObject<ServerReply>()!;
        Assert.Equal(10, reply.CurrentInAppItem!.Value.RecoveryPacks);
        Assert.All(reply.CricketSquadData!.Players, static player => Assert.Equal(99.25f, player.Condition));
        await client.Ask("SpeedUpRestCycle", squad);
        await Train(client);
        Assert.Equal("error_not_enough_packs", await client.Fail("SpeedUpRestCycle", squad));
    }

    public void Dispose() => server.Dispose();

    private static async Task<TrainingReply> Train(TestClient client, string[] drills, Guid[] players) =>
        (await client.Ask("GetTrainingResult", new { PlayerList = players, DrillList = drills, IsWatchAds = false })).ToObject<TrainingReply>()!;

    private static async Task<TrainingReply> Train(TestClient client, bool isWatchAds = false) =>
        (await client.Ask("GetTrainingResult", Request(client, isWatchAds))).ToObject<TrainingReply>()!;

    private static object Request(TestClient client, bool isWatchAds = false) => new
    {
        ClubID = client.Login.ClubData.ID,
        PlayerList = client.Login.CricketSquadData.Players.Where(static player => player.InjuryID == 0).Select(static player => player.ID),
        DrillList = Drills,
        IsWatchAds = isWatchAds,
    };

    private static object Request(TestClient client, params string[] drills) => new
    {
        PlayerList = client.Login.CricketSquadData.Players.Select(static player => player.ID), DrillList = drills, IsWatchAds = false,
    };

    private static async Task<JToken> ReadSquad(TestClient client) =>
        (await client.Ask("GetSquadData", new { SquadID = client.Login.CricketSquadData.ID }))["CricketSquadData"]!;

    /// <summary>A manager whose squad was changed behind his back.</summary>
    private async Task<TestClient> LogInWith(Action<SquadData> change)
    {
        Guid club;
        using (var first = await server.Register()) club = first.Login.ClubData.ID;
        server.Read(work =>
        {
            change(work.Get<SquadData>(club));
            return true;
        });
        var client = await server.Connect();
        await client.LogIn("device");
        return client;
    }
}
