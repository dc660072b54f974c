using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Time.Testing;
using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Server.Account;

namespace Quendrix.Server.Tests.Data;

/// <summary>What faults of the disk, and people, do to the file of a world.</summary>
public sealed class WorldFileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
    private readonly FakeTimeProvider clock = new(new DateTimeOffset(2031, 5, 4, 9, 41, 27, TimeSpan.Zero));

    private string WorldFile => Path.Combine(folder, "server.db");

    private string SpareFile => Path.Combine(folder, "server.last.db");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(0)]
    [InlineData(0.4)]
    public async Task The_last_good_world_steps_in_for_a_damaged_one_until_it_is_damaged_too(double from)
    {
        await Visit(isNew: true);
        var damaged = Damage(WorldFile, from);

        using (var server = Start())
        {
            Assert.NotNull(server.Store.Restored);
            await LogIn(server);
        }
        Assert.Contains(FilesAside(), file => File.ReadAllBytes(file).SequenceEqual(damaged));

        damaged = Damage(WorldFile, from);
        Damage(SpareFile, from);
        Assert.Throws<InvalidDataException>(Start);
        Assert.Equal(damaged, File.ReadAllBytes(WorldFile));
        GameServer.SetWorldAside(folder);
        Start().Dispose();
        Assert.Contains(FilesAside(), file => File.ReadAllBytes(file).SequenceEqual(damaged));
    }

    /// <summary>They are found at once, not when somebody first needs them.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("alter table document drop column sum; alter table name drop column sum; pragma user_version = 3")]
    public async Task Damaged_records_of_others_cost_the_manager_nothing(string makeOld)
    {
        await Visit(isNew: true);
        clock.Advance(TimeSpan.FromDays(1));
        await Visit();
        Assert.True(3 < Change("""
            update document set body = 'x' || substr(body, 2) where kind = 'PlayedMatch'
                or kind in ('ClubData', 'SquadData', 'Neighbour') and id in (select id from document where kind = 'Neighbour' limit 3)
            """));
        if (makeOld.Length > 0)
            foreach (var file in new[] { WorldFile, SpareFile }) Change(makeOld, file);

        for (var day = 0; day < 2; day++)
        {
            using var server = Start();
            Assert.Null(server.Store.Restored);
            await LogIn(server);
            clock.Advance(TimeSpan.FromDays(1));
        }
    }

    /// <summary>Older worlds have no sums: there a single wrong letter is found by reading.</summary>
    [Theory]
    [InlineData("update document set body = 'x' where kind = 'Account'")]
    [InlineData("update document set body = json_set(body, '$.User.money', '1o0') where kind = 'Account'; pragma user_version = 3")]
    [InlineData("update document set id = 'x' || substr(id, 2) where kind = 'Account'; " +
        "update name set id = 'x' || substr(id, 2) where kind = 'Club'; pragma user_version = 3")]
    public async Task A_damaged_club_of_a_manager_comes_back_with_the_whole_world(string fault)
    {
        await Visit(isNew: true);
        Change(fault);
        using var server = Start();
        Assert.NotNull(server.Store.Restored);
        await LogIn(server);
    }

    /// <summary>Somebody has emptied it, or a disk that was full.</summary>
    [Fact]
    public async Task An_emptied_world_isnt_a_new_one()
    {
        await Visit(isNew: true);
        File.WriteAllBytes(WorldFile, []);
        using (var server = Start())
        {
            Assert.NotNull(server.Store.Restored);
            await LogIn(server);
        }
        File.WriteAllBytes(WorldFile, []);
        File.WriteAllBytes(SpareFile, []);
        Assert.Throws<InvalidDataException>(Start);
    }

    /// <summary>Each value can be read, and yet nobody gets into his club.</summary>
    [Fact]
    public async Task A_world_that_nobody_has_got_into_replaces_no_copy()
    {
        await Visit(isNew: true);
        var copy = File.ReadAllBytes(SpareFile);
        using (var server = Start())
            server.Store.Run(static work => work.All<ManagerAccount>().ToList().ForEach(account => work.Remove<ClubData>(account.ClubId)));
        using (var server = Start())
        {
            using var client = await TestClient.Connect(server.SocketAddress);
            await client.Fail("Authenticate", new { UID = "device", FBID = "" });
        }
        Assert.Equal(copy, File.ReadAllBytes(SpareFile));
    }

    [Fact]
    public async Task A_world_that_is_deleted_while_it_is_played_is_written_again()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Nobody can delete it there.");
        using (var server = Start())
        {
            await LogIn(server, isNew: true);
            foreach (var file in Directory.GetFiles(folder, "server.*")) File.Delete(file);
            await LogIn(server, milestone: "after");
        }
        using (var server = Start()) Assert.Equal("after", await LogIn(server));
        Assert.Empty(FilesAside());
    }

    [Fact]
    public async Task A_world_of_a_newer_game_is_left_alone()
    {
        await Visit(isNew: true);
        Change("pragma user_version = 1000; pragma application_id = 1000");
        var world = File.ReadAllBytes(WorldFile);
        Assert.Throws<NotSupportedException>(Start);
        Assert.Equal(world, File.ReadAllBytes(WorldFile));
    }

    /// <summary>Older games have founded clubs whose managers aren't known by them.</summary>
    [Theory]
    [InlineData("delete from name where kind in ('Manager', 'Device')")]
    [InlineData("delete from document where kind = 'Account' and json_extract(body, '$.User.Name') = 'Ben'; delete from name where kind = 'Manager'")]
    public async Task A_club_without_a_manager_stops_nobody(string fault)
    {
        using (var server = Start())
        {
            await LogIn(server, isNew: true);
            using var other = await TestClient.Connect(server.SocketAddress);
            await other.Register("other", "Ben");
        }
        Change(fault);
        for (var day = 0; day < 2; day++)
        {
            await Visit();
            clock.Advance(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public async Task Clubs_of_old_raise_buildings_of_new_kinds()
    {
        await Visit(isNew: true);
        Assert.True(1 < Change("update document set body = json_remove(body, '$.Ground.ParkingLot', '$.TicketPrice.Friendly'), sum = null " +
            "where kind = 'ClubData'; pragma user_version = 3"));
        using var server = Start();
        using var client = await TestClient.Connect(server.SocketAddress);
        await client.LogIn("device");
        await client.Ask("UpgradeFacility", new { FacilityType = FacilityType.ParkingLot });
        Assert.Empty(server.Store.FindLostChanges());
        clock.Advance(TimeSpan.FromDays(1));
        await client.LogIn("device");
        Assert.Equal(2, client.Login.ClubData.Ground[FacilityType.ParkingLot]);
    }

    [Fact]
    public void Two_servers_cant_share_a_world()
    {
        using var first = Start();
        Assert.Throws<IOException>(Start);
    }

    private GameServer Start() => GameServer.Start(new GameServerOptions { Folder = folder, Clock = clock, Seed = 1 });

    private async Task Visit(bool isNew = false)
    {
        using var server = Start();
        await LogIn(server, isNew);
    }

    /// <returns>The milestone of the visit before.</returns>
    private static async Task<string> LogIn(GameServer server, bool isNew = false, string milestone = "")
    {
        using var client = await TestClient.Connect(server.SocketAddress);
        await (isNew ? client.Register("device", "Ada") : client.LogIn("device"));
        Assert.Equal("Ada", client.Login.UserData.Name);
        if (milestone.Length > 0) await client.Ask("TutorialCheckPoint", new { Milestone = milestone });
        return client.Login.UserData.TutorialCheckPoint;
    }

    private static byte[] Damage(string file, double from)
    {
        var world = File.ReadAllBytes(file);
        Random.Shared.NextBytes(world.AsSpan((int)(world.Length * from)));
        File.WriteAllBytes(file, world);
        return world;
    }

    private int Change(string sql, string? file = null)
    {
        using var world = new SqliteConnection($"Data Source={file ?? WorldFile};Pooling=false");
        world.Open();
        using var command = world.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteNonQuery();
    }

    private IEnumerable<string> FilesAside() =>
        Directory.GetFiles(folder, "server.*", SearchOption.AllDirectories).Where(file => Path.GetDirectoryName(file) != folder);
}
