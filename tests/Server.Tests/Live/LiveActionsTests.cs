using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using Quendrix.Server.Live;

namespace Quendrix.Server.Tests.Live;

public sealed class LiveActionsTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_match_is_told_from_its_start_and_its_score_is_known_at_its_end()
    {
        using var client = await server.Register();
        var next = (await GetMatches(client))[0];
        SetClock(next.Time.AddMinutes(-1));
        Assert.Equal("This match isn't played now.", await client.Fail("GetLiveMatchResult", new { MatchID = next.ID }));

        SetClock(next.Time);
        var live = await Watch(client, next.ID);
        Assert.Equal(live.MatchResultData.Events, (await Watch(client, next.ID)).MatchResultData.Events);
        Assert.True(live.MatchReportData.IsDataValid && live.MatchRewardData!.IsValid);
        Assert.False((await GetReport(client, next.ID)).Success);
        Assert.Equal((false, 0, 0), Tell((await GetMatches(client))[0]));

        SetClock(next.Time.AddMinutes(10));
        var (done, report) = ((await GetMatches(client))[0], await GetReport(client, next.ID));
        Assert.Equal((true, live.MatchReportData.homeStats.Runs, live.MatchReportData.awayStats.Runs), Tell(done));
        Assert.Equal((done.HomeScore, done.AwayScore), (report.MatchReportData!.homeStats.Runs, report.MatchReportData.awayStats.Runs));

        static (bool, int, int) Tell(MatchData match) => (match.MatchDone, match.HomeScore, match.AwayScore);
    }

    /// <summary>Whatever the squad does after it has locked, the match and its report stay as they are.</summary>
    [Fact]
    public async Task Players_who_leave_after_the_match_are_still_in_its_report()
    {
        using var client = await server.Register();
        var next = (await GetMatches(client))[0];
        SetClock(next.Time);
        var live = await Watch(client, next.ID);
        SetClock(next.Time.AddMinutes(11));
        var sides = new[] { live.MatchResultData.HomeTeam, live.MatchResultData.AwayTeam };
        var star = sides.Single(side => side.Club.ID == client.Login.ClubData.ID).Squad.Batters[0];
        await client.Ask("SellPlayer", new { SquadID = client.Login.CricketSquadData.ID, PlayerID = star, LeagueLevel = 1 });

        var report = (await GetReport(client, next.ID)).MatchReportData!;

        Assert.Equal(live.MatchReportData.homeStats.PlayersStats.Keys.Order(), report.homeStats.PlayersStats.Keys.Order());
        Assert.Contains(star, report.homeStats.PlayersStats.Keys.Concat(report.awayStats.PlayersStats.Keys));
    }

    [Theory]
    [InlineData("confirmed early, twice")]
    [InlineData("confirmed late")]
    [InlineData("never confirmed")]
    public async Task A_match_pays_once(string how)
    {
        using var client = await server.Register();
        var next = (await GetMatches(client))[0];
        SetClock(next.Time);
        var reward = (await Watch(client, next.ID)).MatchRewardData!;
        var (before, wages) = (client.Login.UserData, client.Login.CricketSquadData.Players.Sum(player => player.Wage));

        if (how == "confirmed early, twice") for (var i = 0; i < 2; i++) await Confirm(client);
        SetClock(next.Time.AddMinutes(11));
        if (how == "confirmed late") await Confirm(client);
        await client.LogIn("device");

        var after = client.Login.UserData;
        Assert.Equal(before.money + reward.Money - wages, after.money);
        Assert.Equal((before.goldCoin + reward.Tokens, before.recoveryPacks + reward.RestPack, before.moralePacks + reward.MoralePack),
            (after.goldCoin, after.recoveryPacks, after.moralePacks));
        var squad = client.Login.CricketSquadData;
        Assert.All(squad.LineUpPlayers, player => Assert.True(player is { Condition: < 97, MatchPlays: 1, Stats.MatchesPlayed: 1 }));
        Assert.Equal(how == "never confirmed" ? 0 : 2, squad.ManagerFame - GetFameOfWin(client, await GetReport(client, next.ID)) - 1);
    }

    /// <summary>A manager who comes in the evening has done the day's task by reading, but not with the matches of last week.</summary>
    [Theory]
    [InlineData(8, true)]
    [InlineData(30, false)]
    public async Task Who_reads_about_his_match_has_seen_it(int hours, bool isSeen)
    {
        using var client = await server.Register();
        var next = (await GetMatches(client))[0];
        SetClock(next.Time.AddHours(hours));
        await client.Ask("ReadMatchReport", new { MatchID = next.ID });
        var tasks = (await client.Ask("GetManagerLevelContent"))["ManagerLevelContent"]!.ToObject<List<ManagerLevelActivityItem>>()!;
        Assert.Equal(isSeen, tasks.Find(static task => task.Type == AssistantActivityType.WatchLeagueMatch)!.IsDone);
    }

    [Fact]
    public async Task Matches_of_others_have_reports_too_but_nobody_sees_them_live()
    {
        using var client = await server.Register();
        var other = (await GetFixture(client)).LeagueFixture!.Find(match => !match.IsOf(client.Login.ClubData.ID));
        SetClock(other.Time.AddMinutes(1));
        await client.Fail("GetLiveMatchResult", new { MatchID = other.ID });
        SetClock(other.Time.AddMinutes(11));

        var done = (await GetFixture(client)).LeagueFixture!.Find(match => match.ID == other.ID);
        var report = await GetReport(client, other.ID);

        Assert.True(report.Success && report.MatchReportData!.IsDataValid);
        Assert.Equal((done.HomeScore, done.AwayScore), (report.MatchReportData.homeStats.Runs, report.MatchReportData.awayStats.Runs));
        Assert.Equal(0, report.MatchRewardData!.Money);
        Assert.False((await GetReport(client, Guid.NewGuid())).Success);
    }

    [Fact]
    public async Task Clubs_that_buy_players_still_know_how_their_matches_went()
    {
        using var client = await server.Register();
        for (var day = 0; day < 6; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            await client.Ask("GetTransferPlayer");
        }
        var others = (await GetFixture(client)).LeagueFixture!.FindAll(match => match.Time < server.Clock.GetUtcNow() && !match.IsOf(client.Login.ClubData.ID));
        Assert.InRange(others.Count, 30, 42);
        foreach (var match in others) Assert.True((await GetReport(client, match.ID)).Success);
    }

    /// <summary>Each manager logs in once a day, and does nothing else. A single one may be lucky or not, so it is the average that counts.</summary>
    [Fact]
    public async Task Clubs_that_play_daily_stay_fit_happy_and_solvent()
    {
        var clients = new List<TestClient>();
        for (var i = 0; i < 6; i++) clients.Add(await server.Register($"device {i}", $"Manager {i}"));
        var (start, injured, poorest) = (GetCash(), 0, decimal.MaxValue);
        for (var day = 0; day < 26; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            foreach (var (i, client) in clients.Index()) await client.LogIn($"device {i}");
            var squads = clients.ConvertAll(static client => client.Login.CricketSquadData);
            Assert.All(squads, static squad => Assert.InRange(squad.LineUpPlayers.Average(player => player.Condition), 75, 100));
            Assert.All(squads, static squad => Assert.InRange(CountInjured(squad), 0, 4));
            Assert.All(clients, static client => Assert.True(client.Login.UserData.money > 0));
            Assert.InRange(squads.SelectMany(static squad => squad.Players).Average(static player => player.Morale), 45, 95);
            injured += squads.Sum(CountInjured);
            poorest = Math.Min(poorest, GetCash());
        }
        Assert.InRange(injured, clients.Count, 26 * clients.Count);
        Assert.InRange(poorest, start - 200, start + 200);
        Assert.InRange(GetCash(), start + 300, start + 3000);
        clients.ForEach(static client => client.Dispose());

        decimal GetCash() => clients.Average(static client => client.Login.UserData.money);
        static int CountInjured(SquadData squad) => squad.Players.Count(static player => player.InjuryID != 0);
    }

    /// <summary>Those of the last season are gone, and those of this one are small.</summary>
    [Fact]
    public async Task Records_are_kept_for_a_season()
    {
        using var client = await server.Register();
        server.Clock.Advance(TimeSpan.FromDays(27));
        await client.LogIn("device");
        Assert.InRange(server.Read(work => work.All<PlayedMatch>().Count()), 20, 26);

        server.Clock.Advance(TimeSpan.FromDays(2));
        using var again = await server.Connect();
        await again.LogIn("device");
        await again.Ask("UpdateSquadForNextSeason", new { SquadID = again.Login.CricketSquadData.ID });
        Assert.Equal(0, server.Read(work => work.All<PlayedMatch>().Count()));
    }

    public void Dispose() => server.Dispose();

    private static async Task<List<MatchData>> GetMatches(TestClient client) => (await GetFixture(client)).MyFixture;

    private static async Task<FixtureReply> GetFixture(TestClient client) => (await client.Ask("GetFixture")).ToObject<FixtureReply>()!;

    private static async Task<LiveMatchReply> Watch(TestClient client, Guid match) =>
        (await client.Ask("GetLiveMatchResult", new { MatchID = match })).ToObject<LiveMatchReply>()!;

    private static async Task<MatchReportReply> GetReport(TestClient client, Guid match) =>
        (await client.Ask("GetMatchReport", new { MatchID = match, ClubID = client.Login.ClubData.ID })).ToObject<MatchReportReply>()!;

    private static async Task Confirm(TestClient client)
    {
        var (club, squad) = (client.Login.ClubData.ID, client.Login.CricketSquadData.ID);
        var reply = await client.Ask("ConfirmLiveMatch", new { ClubID = club, SquadID = squad, IsTutorialMatch = false });
        var told = reply.ToObject<ServerReply>()!;
        Assert.True(told is { CricketSquadData: not null, ClubData: not null, CurrentInAppItem: not null });
    }

    private static int GetFameOfWin(TestClient client, MatchReportReply report)
    {
        var data = report.MatchReportData!;
        var own = data.homeTeam.Club.ID == client.Login.ClubData.ID ? data.homeStats : data.awayStats;
        return own.Result == MatchResult.Lose ? 0 : client.Login.ClubFameConfig.FameAddForClubWin;
    }

    private void SetClock(DateTime time) => server.Clock.SetUtcNow(time);
}
