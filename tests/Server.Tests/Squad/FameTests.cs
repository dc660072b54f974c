using Quendrix.Model.Fixtures;

namespace Quendrix.Server.Tests.Squad;

public sealed class FameTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_club_grows_famous_by_visits_wins_and_a_championship()
    {
        using var client = await server.Register();
        var rules = client.Login.ClubFameConfig;
        var (visits, wins, titles) = (1, 0, 0);
        Assert.Equal(rules.FameAddForManagerLogin, await VisitTwice());

        for (var season = 0; season < 12; season++)
        {
            server.Clock.Advance(TimeSpan.FromDays(27));
            var reply = await client.Ask("GetLeagueStanding");
            var own = reply["LeagueStandingData"]!.ToObject<LeagueStandingData>()!.ClubDetail.Find(club => club.ClubID == client.Login.ClubData.ID)!;
            wins += own.Won;
            if (own.CurrentPosition == 1) titles++;
            server.Clock.Advance(TimeSpan.FromDays(1));
            await client.Ask("UpdateSquadForNextSeason", new { SquadID = client.Login.CricketSquadData.ID });

            var fame = ++visits * rules.FameAddForManagerLogin + wins * rules.FameAddForClubWin + titles * rules.FameAddForChanpionOfLeague;
            Assert.Equal(fame, await VisitTwice());
        }
        Assert.InRange(titles, 1, 11);

        async Task<long> VisitTwice()
        {
            await client.LogIn("device");
            await client.LogIn("device");
            Assert.True(client.Login.ClubData.LastUnlockedFame >= client.Login.CricketSquadData.ClubFame);
            return client.Login.CricketSquadData.ManagerFame;
        }
    }

    public void Dispose() => server.Dispose();
}
