using Newtonsoft.Json.Linq;
using Quendrix.Model.Squads;
using Quendrix.Model.Squads.SquadValidation;

namespace Quendrix.Server.Tests.Season;

public sealed class SeasonTests : IDisposable
{
    private readonly TestServer server = new();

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

    public void Dispose() => server.Dispose();

    private static async Task<JToken> GetStatus(TestClient client) => (await client.Ask("GetLeagueStatus"))["LeagueStatus"]!;
}
