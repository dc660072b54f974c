using System.Globalization;
using Microsoft.Data.Sqlite;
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

    [Fact]
    public void They_are_the_same_whatever_calendar_the_machine_has()
    {
        var now = server.Clock.GetUtcNow().UtcDateTime;
        Assert.Equal(GetVisits("en-GB"), GetVisits("th-TH"));

        Dictionary<Guid, DateTime> GetVisits(string culture)
        {
            CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(culture);
            return server.Read(work => Neighbours.Of(work).ToDictionary(neighbour => neighbour.Club, neighbour => neighbour.GetLastVisit(now)));
        }
    }

    [Fact]
    public void In_older_worlds_they_have_been_there_as_long_as_their_clubs()
    {
        var folder = Directory.CreateTempSubdirectory("quendrix-");
        try
        {
            Open(static work => Neighbours.Of(work));
            using (var older = new SqliteConnection($"Data Source={Path.Combine(folder.FullName, "server.db")};Pooling=False"))
            {
                older.Open();
                var command = older.CreateCommand();
                command.CommandText = "update document set body = json_remove(body, '$.Founded'), sum = null where kind = 'Neighbour'; pragma user_version = 2";
                Assert.True(command.ExecuteNonQuery() > 0);
            }
            Open(static work => Assert.All(Neighbours.Of(work), neighbour => Assert.Equal(work.Look<ClubData>(neighbour.Club).FoundedDate, neighbour.Founded)));
        }
        finally
        {
            folder.Delete(recursive: true);
        }

        void Open(Action<Work> job)
        {
            using var store = new Store(new GameServerOptions { Folder = folder.FullName, Seed = 1 });
            store.Run(job);
        }
    }

    public void Dispose() => server.Dispose();

    private static (string Name, Guid Squad, Dictionary<Guid, int> Ages) Describe(Work work, Guid club)
    {
        var squad = work.Look<SquadData>(club);
        Assert.Empty(ValidationUtil.CheckSquad(squad));
        return (work.Look<ClubData>(club).Name, squad.ID, squad.Players.ToDictionary(static player => player.ID, static player => player.Age));
    }
}
