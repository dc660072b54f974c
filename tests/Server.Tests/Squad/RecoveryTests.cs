using Newtonsoft.Json.Linq;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Squad;

/// <summary>Packs and videos that help players, as asked for by games that may lie.</summary>
public sealed class RecoveryTests : IDisposable
{
    private readonly TestServer server = new();

    /// <summary>The club has 20 rest packs, 15 morale packs and 10 health packs, of which two heal a day.</summary>
    [Theory]
    [InlineData("UseRestPack", "RestPackList", 2, 18, 88)]
    [InlineData("UseRestPack", "RestPackList", 4, 16, 100)]
    [InlineData("UseRestPack", "RestPackList", 1000, 16, 100)]
    [InlineData("UseMoralePack", "MoralePackList", 2, 13, 85)]
    [InlineData("UseMoralePack", "MoralePackList", 1000, 12, 100)]
    [InlineData("UseHealthPack", "DayList", 0, 10, 4)]
    [InlineData("UseHealthPack", "DayList", 3, 8, 3)]
    [InlineData("UseHealthPack", "DayList", 1000, 2, 0)]
    public async Task A_player_gets_what_he_needs_and_no_more(string action, string list, int packs, int left, int value)
    {
        using var client = await LogIn();
        var player = client.Login.CricketSquadData.Players[0].ID;
        var reply = await client.Ask(action, Request(client, list, [player], [packs]));

        var treated = (reply["CricketSquadData"]?["Players"] ?? reply["CricketPlayerList"])![0]!.ToObject<PlayerData>()!;
        var (counter, now) = action switch
        {
            "UseRestPack" => ("RecoveryPacks", treated.ConditionInt),
            "UseMoralePack" => ("MoralePacks", treated.Morale),
            _ => ("HealthPacks", treated.RecoveryRemain),
        };
        Assert.Equal((left, value), ((int)reply["CurrentInAppItem"]![counter]!, now));
        Assert.Equal(action != "UseHealthPack" || value > 0, treated.IsPlayerInjured(server.Clock.GetUtcNow().UtcDateTime));
        if (action != "UseHealthPack") return;
        server.Clock.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal(value, (int)(await ReadSquad(client))["Players"]![0]!["RecoveryRemain"]!);
    }

    [Fact]
    public async Task Wrong_requests_change_nothing()
    {
        using var client = await LogIn();
        var players = client.Login.CricketSquadData.Players.ConvertAll(player => player.ID);
        var before = await ReadSquad(client);

        Assert.Equal("error_not_enough_packs", await client.Fail("UseRestPack", Request(client, "RestPackList", players, players.ConvertAll(_ => 4))));
        Assert.Equal("error_squad_players", await client.Fail("UseRestPack", Request(client, "RestPackList", [Guid.NewGuid()], [1])));
        await client.Fail("UseRestPack", Request(client, "RestPackList", [players[0]], [-5]));
        await client.Fail("UseRestPack", Request(client, "RestPackList", [players[0]], []));
        await client.Fail("UseRestPack", new { SquadID = Guid.NewGuid(), PlayerList = players, RestPackList = players.ConvertAll(_ => 0) });
        Assert.True(JToken.DeepEquals(before, await ReadSquad(client)));
    }

    [Fact]
    public async Task Videos_help_the_team_but_not_the_reserves()
    {
        using var client = await LogIn();
        var squad = new { SquadID = client.Login.CricketSquadData.ID };
        var rested = (await client.Ask("WatchPreparationConditionAds", squad))["CricketSquadData"]!.ToObject<SquadData>()!;
        Assert.All(rested.LineUpAndSubstitutes, static player => Assert.Equal(78, player.ConditionInt));
        Assert.All(rested.Players.Except(rested.LineUpAndSubstitutes), static player => Assert.Equal(68, player.ConditionInt));

        server.OfferVideo(client);
        var cheered = (await client.Ask("WatchPreparationMoraleAds", squad))["CricketSquadData"]!.ToObject<SquadData>()!;
        Assert.All(cheered.LineUpAndSubstitutes, player => Assert.Equal(Math.Min(rested.GetPlayerData(player.ID)!.Morale + 10, 100), player.Morale));
    }

    [Fact]
    public async Task Nobody_is_helped_during_a_match()
    {
        using var client = await LogIn();
        var club = client.Login.ClubData;
        var match = server.Read(work => work.Look<Schedule>(club.LeagueID).Matches.Find(match => match.IsOf(club.ID)))!;
        using var later = await server.Connect();
        await later.LogIn("device");
        server.Clock.SetUtcNow(match.Time);

        Assert.Equal("error_match_locked", await later.Fail("UseRestPack", Request(later, "RestPackList", [], [])));
        Assert.Equal("error_match_locked", await later.Fail("WatchPreparationConditionAds", new { SquadID = later.Login.CricketSquadData.ID }));
    }

    [Fact]
    public async Task Injuries_heal_with_time()
    {
        using var client = await LogIn();
        server.Clock.Advance(TimeSpan.FromDays(1.5));
        Assert.Equal(3, (int)(await ReadSquad(client))["Players"]![0]!["RecoveryRemain"]!);
        server.Clock.Advance(TimeSpan.FromDays(3));
        Assert.Equal(0, (int)(await ReadSquad(client))["Players"]![0]!["InjuryID"]!);
    }

    public void Dispose() => server.Dispose();

    private static object Request(TestClient client, string list, List<Guid> players, List<int> packs) => new Dictionary<string, object>
    {
        ["SquadID"] = client.Login.CricketSquadData.ID, ["PlayerList"] = players, [list] = packs,
    };

    private static async Task<JToken> ReadSquad(TestClient client) =>
        (await client.Ask("GetSquadData", new { SquadID = client.Login.CricketSquadData.ID }))["CricketSquadData"]!;

    /// <summary>A manager whose players are all tired, sad and injured for four days.</summary>
    private async Task<TestClient> LogIn()
    {
        Guid club;
        using (var first = await server.Register()) club = first.Login.ClubData.ID;
        server.Read(work =>
        {
            work.ManagerOf(club)!.User.healthPacks = 10;
            foreach (var player in work.Get<SquadData>(club).Players)
            {
                (player.Condition, player.Morale) = (68, 45);
                (player.InjuryID, player.injuryDate, player.injuryRecoveryDate) = (1, work.Now, work.Now.AddDays(4));
            }
            return true;
        });
        var client = await server.Connect();
        await client.LogIn("device");
        return client;
    }
}
