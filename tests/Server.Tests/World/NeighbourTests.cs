using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.World;

public sealed class NeighbourTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task Clubs_of_the_computer_last_and_grow_older_wherever_they_play()
    {
        using var client = await server.Register();
        var rival = server.Read(work => work.Look<League>(client.Login.ClubData.LeagueID).Bots[0]);
        var (size, first) = server.Read(work => (Neighbours.Of(work).Count, Describe(work, rival)));
        Assert.True(size >= Balance.Leagues.Neighbours);

        for (var season = 0; season < 3; season++)
        {
            server.Clock.Advance(TimeSpan.FromDays(29));
            using var again = await server.Connect();
            await again.LogIn("device");
            await again.Ask("UpdateSquadForNextSeason", new { SquadID = again.Login.CricketSquadData.ID });
        }

        Assert.Equal(size, server.Read(work => Neighbours.Of(work).Count));
        var later = server.Read(work =>
        {
            if (work.Look<ClubData>(rival).LeagueID == Guid.Empty) Neighbours.Age(work, rival);
            return Describe(work, rival);
        });
        Assert.Equal((first.Name, first.Squad), (later.Name, later.Squad));
        Assert.Contains(later.Ages, player => first.Ages.TryGetValue(player.Key, out var age) && age + 3 == player.Value);
    }

    [Fact]
    public async Task Who_lives_next_door_has_habits()
    {
        using var client = await server.Register();
        var now = server.Clock.GetUtcNow().UtcDateTime;
        var visits = server.Read(work => Neighbours.Of(work).ConvertAll(neighbour => now - neighbour.GetLastVisit(now)));

        Assert.All(visits, static away => Assert.True(away >= TimeSpan.Zero));
        Assert.InRange(visits.Count(static away => away < TimeSpan.FromHours(12)), visits.Count / 4, visits.Count * 3 / 4);
        Assert.Contains(visits, static away => away > TimeSpan.FromDays(2));
    }

    public void Dispose() => server.Dispose();

    private static (string Name, Guid Squad, Dictionary<Guid, int> Ages) Describe(Work work, Guid club)
    {
        var squad = work.Look<SquadData>(club);
        Assert.Empty(ValidationUtil.CheckSquad(squad));
        return (work.Look<ClubData>(club).Name, squad.ID, squad.Players.ToDictionary(static player => player.ID, static player => player.Age));
    }
}
