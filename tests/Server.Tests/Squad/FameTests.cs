using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Tests.Squad;

public sealed class FameTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_club_grows_famous_by_visits_wins_and_a_championship()
    {
        var client = await server.Register();
        var rules = client.Login.ClubFameConfig;
        var (visits, wins, titles) = (1, 0, 0);
        Assert.Equal(rules.FameAddForManagerLogin, await VisitTwice());

        for (var season = 0; season < 4; season++)
        {
            if (season == 3) await Strengthen();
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
        Assert.InRange(wins, 30, 100);
        Assert.InRange(titles, 1, 3);
        client.Dispose();

        // Nobody can beat them now.
        async Task Strengthen()
        {
            server.Read(work =>
            {
                var squad = work.Get<SquadData>(client.Login.ClubData.ID);
                foreach (var player in squad.Players)
                    (player.CA, player.Attributes) = (2 * player.CA, player.Attributes.ToDictionary(skill => skill.Key, skill => 2 * skill.Value));
                return true;
            });
            client.Dispose();
            client = await server.Connect();
            await client.LogIn("device");
        }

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
