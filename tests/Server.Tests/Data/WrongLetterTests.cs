using Microsoft.Extensions.Time.Testing;
using Quendrix.Model.Wire;

namespace Quendrix.Server.Tests.Data;

/// <summary>A fault of the disk that changes a single letter somewhere in a small world.</summary>
public sealed class WrongLetterTests : IDisposable
{
    /// <summary>In the file's head: the version, and what the tables are.</summary>
    private static readonly int[] Delicate = [18, 47, 63, 3900, 4026];

    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
    private readonly FakeTimeProvider clock = new(new DateTimeOffset(2031, 5, 4, 9, 41, 27, TimeSpan.Zero));

    private string World => Path.Combine(folder, "server.db");

    private string Spare => Path.Combine(folder, "server.last.db");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task The_club_is_there_after_each_or_its_copy_with_its_age()
    {
        var time = new DateTime(2031, 5, 4, 9, 50, 0, DateTimeKind.Utc);
        var (known, _) = await Visit(isNew: true);
        var (world, spare) = (File.ReadAllBytes(World), File.ReadAllBytes(Spare));

        var random = new Random(1);
        foreach (var place in Delicate.Concat(Enumerable.Range(0, 25).Select(part => random.Next(part * world.Length / 25, (part + 1) * world.Length / 25))))
        {
            var damaged = (byte[])world.Clone();
            damaged[place] = (byte)(damaged[place] == '1' ? '9' : '1');
            File.WriteAllBytes(World, damaged);
            File.WriteAllBytes(Spare, spare);
            File.SetLastWriteTimeUtc(Spare, time);

            var (first, restored) = await Visit();
            Assert.True(Describe(known) == Describe(first), $"Letter {place}: {Describe(first)}");
            Assert.True(restored is null || restored == time, $"Letter {place}: {restored}");
            Assert.Equal(Describe(known), Describe((await Visit()).Login));
        }
    }

    private static string Describe(LoginReply login) =>
        $"{login.UserData.Name} {login.UserData.money} {login.ClubData.Name} " +
        $"{string.Join(' ', login.CricketSquadData.Players.Select(static player => player.LastName))}";

    private async Task<(LoginReply Login, DateTime? Restored)> Visit(bool isNew = false)
    {
        using var server = GameServer.Start(new GameServerOptions { Folder = folder, Clock = clock, Seed = 1 });
        using var client = await TestClient.Connect(server.SocketAddress);
        await (isNew ? client.Register("device", "Ada") : client.LogIn("device"));
        return (client.Login, server.Store.Restored);
    }
}
