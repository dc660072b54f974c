using Microsoft.Extensions.Time.Testing;
using Quendrix.Server;

namespace Quendrix.Server.Tests;

/// <summary>The real server with a folder and a clock of its own. It can be started again in the same folder.</summary>
public sealed class TestServer : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
    private GameServer server;

    public TestServer() => server = Start();

    public FakeTimeProvider Clock { get; } = new(new DateTimeOffset(2031, 5, 4, 9, 41, 27, TimeSpan.Zero));

    public List<string> Log { get; } = [];

    public GameServer Address => server;

    public string Folder => folder;

    public Task<TestClient> Connect() => TestClient.Connect(server.SocketAddress);

    /// <summary>A connection on which a new manager has just registered.</summary>
    public async Task<TestClient> Register(string device = "device", string manager = "Ada")
    {
        var client = await Connect();
        var reply = await client.Ask("AutoRegister", new { UID = device, ManagerName = manager, SkipTutorial = true, MentorClubID = Guid.Empty });
        Assert.True(TestClient.Succeeded(reply), $"{reply["Error"]}\n{string.Join('\n', Log)}");
        client.Login = reply;
        return client;
    }

    public void Restart()
    {
        server.Dispose();
        server = Start();
    }

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private GameServer Start() =>
        GameServer.Start(new GameServerOptions { Folder = folder, Clock = Clock, DebugCalls = true, Log = Log.Add });
}
