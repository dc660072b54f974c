using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Server.Tests.Fixtures;

public sealed class SeasonTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task Two_managers_play_three_seasons()
    {
        using var ada = await server.Register("one", "Ada");
        using var grace = await server.Register("two", "Grace");
        var leagues = new HashSet<Guid>();
        for (var season = 0; season < 3; season++)
        {
            foreach (var week in Enumerable.Range(1, 3))
            {
                server.Clock.Advance(TimeSpan.FromDays(7));
                CheckLeague(await GetFixture(ada), await GetTable(ada), rounds: 7 * week);
            }
            server.Clock.Advance(TimeSpan.FromDays(6));
            foreach (var manager in new[] { ada, grace }) CheckLeague(await GetFixture(manager), await GetTable(manager), rounds: 26);
            if (ada.Login.ClubData.LeagueID == grace.Login.ClubData.LeagueID)
                Assert.Equal($"{(await ada.Ask("GetFixture"))["LeagueFixture"]}", $"{(await grace.Ask("GetFixture"))["LeagueFixture"]}");

            server.Clock.Advance(TimeSpan.FromDays(1));
            await EnterSeason(ada, "one");
            await EnterSeason(grace, "two");
            Assert.True(leagues.Add(ada.Login.ClubData.LeagueID));
            var first = (await GetFixture(ada)).MyFixture[0];
            Assert.InRange(first.Time - server.Clock.GetUtcNow().UtcDateTime, TimeSpan.FromMinutes(10), TimeSpan.FromHours(1));
        }
    }

    [Fact]
    public async Task A_season_takes_some_minutes_to_end_and_the_next_to_start()
    {
        using var client = await server.Register();
        var (squad, end) = (new { SquadID = client.Login.CricketSquadData.ID }, (DateTime)(await GetStatus(client))["LeagueEndTimeStamp"]!);
        foreach (var (minute, status) in new[] { (-6, LeagueStatus.LeagueReady), (-1, LeagueStatus.LeagueEnding), (4, LeagueStatus.LeagueStarting) })
        {
            server.Clock.Advance(end.AddMinutes(minute) - server.Clock.GetUtcNow().UtcDateTime);
            Assert.Equal((int)status, (int)(await GetStatus(client))["CurrentStatus"]!);
        }

        await client.Fail("UpdateSquadForNextSeason", squad);
        server.Clock.Advance(TimeSpan.FromMinutes(1));

        Assert.Equal((int)LeagueStatus.LeagueReady, (int)(await GetStatus(client))["CurrentStatus"]!);
        Assert.Equal(end, (DateTime)(await client.Ask("UpdateSquadForNextSeason", squad))["LeagueStartTimeStamp"]!);
    }

    /// <summary>Long enough for contracts to end and players to retire.</summary>
    [Fact]
    public async Task Season_after_season_the_club_finds_a_new_league_and_keeps_a_legal_squad()
    {
        using var client = await server.Register();
        var squadID = client.Login.CricketSquadData.ID;
        var start = client.Login.UserData.LeagueStartTimeStamp;
        for (var season = 0; season < 8; season++)
        {
            server.Clock.Advance(TimeSpan.FromDays(29));
            var offered = await GetStatus(client);
            Assert.Equal(3, (int)offered["CurrentStatus"]!);
            Assert.True((DateTime)offered["LeagueStartTimeStamp"]! > start);

            var entered = await client.Ask("UpdateSquadForNextSeason", new { SquadID = squadID });

            start = (DateTime)entered["LeagueStartTimeStamp"]!;
            Assert.Equal(start, (DateTime)(await GetStatus(client))["LeagueStartTimeStamp"]!);
            Assert.Empty(ValidationUtil.CheckSquad(entered["CricketSquadData"]!.ToObject<SquadData>()!));
        }

        // Asked again within the season, it must not make the players older.
        var before = await client.Ask("GetSquadData", new { SquadID = squadID });
        var again = await client.Ask("UpdateSquadForNextSeason", new { SquadID = squadID });
        Assert.Equal(before["CricketSquadData"]!.ToString(), again["CricketSquadData"]!.ToString());
    }

    [Fact]
    public async Task A_manager_who_was_away_for_two_seasons_finds_his_squad_one_year_older()
    {
        using var ada = await server.Register("one", "Ada");
        using var grace = await server.Register("two", "Grace");
        var ages = grace.Login.CricketSquadData.Players.ToDictionary(player => player.ID, player => player.Age);
        for (var season = 0; season < 2; season++)
        {
            server.Clock.Advance(TimeSpan.FromDays(28));
            await EnterSeason(ada, "one");
        }
        await EnterSeason(grace, "two");

        Assert.All(grace.Login.CricketSquadData.Players, player => Assert.Equal(ages[player.ID] + 1, player.Age));
    }

    [Fact]
    public async Task The_place_at_the_end_of_a_season_earns_a_prize_once()
    {
        using var client = await server.Register();
        Assert.Equal("error_reward_claimed", await client.Fail("ClaimTournamentReward"));
        server.Clock.Advance(TimeSpan.FromDays(27));
        var place = (await GetTable(client)).Find(club => club.ClubID == client.Login.ClubData.ID)!.CurrentPosition;
        server.Clock.Advance(TimeSpan.FromDays(1));
        await EnterSeason(client, "device");
        Assert.True(client.Login.ClubData.HasTournamentRewardToClaim);

        var reply = await client.Ask("ClaimTournamentReward", new { ClubID = client.Login.ClubData.ID });

        var reward = reply["TournamentRewardData"]!.ToObject<TournamentRewardData>()!;
        var (settings, user) = (client.Login.TournamentRewardConfig, reply["UserData"]!.ToObject<UserData>()!);
        Assert.Equal((place, settings.Token.GetValueOrDefault(place)), (reward.Place, reward.TokenPrice));
        Assert.Equal((decimal)settings.GetCash(place, client.Login.BaseMoneyPerLeagueLevel[1]), reward.CashPrice);
        Assert.Equal(client.Login.UserData.goldCoin + reward.TokenPrice, user.goldCoin);
        Assert.Equal(client.Login.UserData.money + reward.CashPrice, user.money);
        // The season that begins hasn't earned anything yet.
        Assert.Equal(0, (decimal)(await client.Ask("GetFinancialRecord"))["FinancialData"]!["CompetitivePrizeSeason"]!);
        Assert.Equal("error_reward_claimed", await client.Fail("ClaimTournamentReward"));
    }

    [Fact]
    public async Task Prizes_of_two_seasons_wait_together()
    {
        using var client = await server.Register();
        server.Clock.Advance(TimeSpan.FromDays(28));
        await EnterSeason(client, "device");
        var (id, settings) = (client.Login.ClubData.ID, client.Login.TournamentRewardConfig);
        server.Read(work => work.Get<ClubData>(id).TournamentReward = new TournamentRewardData { Place = 1, TokenPrice = 50, CashPrice = 300 });
        server.Clock.Advance(TimeSpan.FromDays(28));
        using var again = await server.Connect();
        await again.LogIn("device");
        await EnterSeason(again, "device");

        var both = again.Login.ClubData.TournamentReward!;
        Assert.Equal(50 + settings.Token.GetValueOrDefault(both.Place), both.TokenPrice);
        Assert.Equal(300 + (decimal)settings.GetCash(both.Place, client.Login.BaseMoneyPerLeagueLevel[1]), both.CashPrice);
    }

    /// <summary>
    /// A season has to end and one to begin. That is a second or two of work for the server, however long others keep it waiting.
    /// </summary>
    [Fact]
    public async Task Who_comes_back_after_a_month_is_soon_in_the_new_season()
    {
        using var process = new ServerProcess(Path.Combine(server.Folder, "alone"), "--debug");
        using var client = await TestClient.Connect(process.Address);
        await client.Register("device", "Ada");
        var times = new List<TimeSpan>();
        for (var month = 0; month < 3; month++)
        {
            await client.Ask("Debug_MoveTime", new { Minutes = 31 * 24 * 60 });
            var before = process.TotalProcessorTime;
            await client.LogIn("device");
            await client.Ask("UpdateSquadForNextSeason", new { SquadID = client.Login.CricketSquadData.ID });
            times.Add(process.TotalProcessorTime - before);
        }
        Assert.True(times.Min() < TimeSpan.FromSeconds(10), string.Join(", ", times));
    }

    public void Dispose() => server.Dispose();

    private static void CheckLeague(FixtureData fixtures, List<LeagueStadingEntry> table, int rounds)
    {
        var (matches, clubs) = (fixtures.LeagueFixture, table.Select(club => club.ClubID).ToList());
        Assert.Equal(14, clubs.Distinct().Count());
        Assert.Equal(
            clubs.SelectMany(home => clubs.Where(away => away != home).Select(away => (home, away))).Order(),
            matches.Select(match => (match.HomeClub.ID, match.AwayClub.ID)).Order());
        Assert.Equal(7 * rounds, matches.Count(match => match.MatchDone));

        Assert.Equal(Enumerable.Range(1, 14), table.Select(club => club.CurrentPosition));
        Assert.Equal(table.OrderByDescending(club => club.Points).ThenByDescending(club => club.NetRunRate), table);
        Assert.All(table, club =>
        {
            var own = matches.Where(match => match.MatchDone && match.IsOf(club.ClubID)).ToList();
            var won = own.Count(match => match.WinningTeam.ID == club.ClubID);
            Assert.Equal((rounds, won, rounds - won, 2 * won), (club.MatchPlayed, club.Won, club.Lost, club.Points));
        });
    }

    /// <summary>As the game does when it starts: log in, hear of the new season, take the squad there.</summary>
    private static async Task EnterSeason(TestClient client, string device)
    {
        var players = client.Login.CricketSquadData.Players.Select(player => player.ID).ToList();
        await client.LogIn(device);
        Assert.NotEqual(client.Login.UserData.LeagueStartTimeStamp, (DateTime)(await GetStatus(client))["LeagueStartTimeStamp"]!);

        var entered = await client.Ask("UpdateSquadForNextSeason", new { SquadID = client.Login.CricketSquadData.ID });
        Assert.Contains(entered["CricketSquadData"]!.ToObject<SquadData>()!.Players, player => players.Contains(player.ID));
        await client.LogIn(device);
        Assert.Equal(entered["ClubData"]!.ToObject<ClubData>()!.LeagueID, client.Login.ClubData.LeagueID);
        Assert.Equal(entered["DailyReward"]!.ToObject<DailyRewardData>()!.RewardConfig, client.Login.DailyReward.RewardConfig);
    }

    private static async Task<FixtureData> GetFixture(TestClient client) => (await client.Ask("GetFixture")).ToObject<FixtureData>();

    private static async Task<List<LeagueStadingEntry>> GetTable(TestClient client) =>
        (await client.Ask("GetLeagueStanding"))["LeagueStandingData"]!.ToObject<LeagueStandingData>()!.ClubDetail;

    private static async Task<JToken> GetStatus(TestClient client) => (await client.Ask("GetLeagueStatus"))["LeagueStatus"]!;
}
