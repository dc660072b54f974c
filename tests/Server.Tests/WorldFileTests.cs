namespace Quendrix.Server.Tests;

public sealed class WorldFileTests : IDisposable
{
    private readonly GameServerOptions options = new() { Folder = Directory.CreateTempSubdirectory("quendrix-").FullName };

    private string WorldFile => Path.Combine(options.Folder, "server.db");

    public void Dispose() => Directory.Delete(options.Folder, recursive: true);

    [Theory]
    [InlineData(0)]
    [InlineData(0.4)]
    public async Task A_damaged_world_is_told_and_kept_beside_a_new_one(double from)
    {
        using (var server = GameServer.Start(options))
        using (var client = await TestClient.Connect(server.SocketAddress)) await client.Register("device", "Ada");
        var world = File.ReadAllBytes(WorldFile);
        Random.Shared.NextBytes(world.AsSpan((int)(world.Length * from)));
        File.WriteAllBytes(WorldFile, world);

        Assert.Throws<InvalidDataException>(() => GameServer.Start(options));
        Assert.Equal(world, File.ReadAllBytes(WorldFile));

        GameServer.SetWorldAside(options.Folder);
        GameServer.Start(options).Dispose();
        Assert.Equal(world, File.ReadAllBytes(Directory.GetFiles(options.Folder, "server.db", SearchOption.AllDirectories).Single(file => file != WorldFile)));
    }

    [Fact]
    public void Two_servers_cant_share_a_world()
    {
        using var first = GameServer.Start(options);
        Assert.Throws<IOException>(() => GameServer.Start(options));
    }
}
