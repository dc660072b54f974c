using System.Collections.Concurrent;
using Microsoft.Extensions.Time.Testing;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Tests;

/// <summary>The real server with a folder and a clock of its own. It can be started again in the same folder.</summary>
public sealed class TestServer : IDisposable
{
    private GameServer server;

    public TestServer(DateTimeOffset? begin = null)
    {
        Clock = new FakeTimeProvider(begin ?? new DateTimeOffset(2031, 5, 4, 9, 41, 27, TimeSpan.Zero));
        server = Start();
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("quendrix-").FullName;

    public FakeTimeProvider Clock { get; }

    public ConcurrentQueue<string> Log { get; } = [];

    public Uri HttpAddress => server.HttpAddress;

    public Uri SocketAddress => server.SocketAddress;

    public Task<TestClient> Connect() => TestClient.Connect(server.SocketAddress);

    /// <summary>A connection on which a new manager has just registered.</summary>
    public async Task<TestClient> Register(string device = "device", string manager = "Ada")
    {
        var client = await Connect();
        await client.Register(device, manager);
        return client;
    }

    public void Restart()
    {
        Stop();
        server = Start();
    }

    /// <summary>Looks into the database. All connections break.</summary>
    public T Read<T>(Func<Work, T> look)
    {
        Stop();
        try
        {
            using var store = new Store(new GameServerOptions { Folder = Folder, Clock = Clock, Seed = 1 });
            return store.Run(look);
        }
        finally
        {
            server = Start();
        }
    }

    /// <summary>Changes what the server knows, while it runs.</summary>
    public void Change(Action<Work> job) => server.Store.Run(job);

    /// <inheritdoc cref="Store.FindLostChanges"/>
    public List<string> FindLostChanges() => server.Store.FindLostChanges();

    /// <summary>As if a day had passed since the last one.</summary>
    public void OfferVideo(TestClient client) => Change(work => work.Get<ManagerAccount>(client.Login.UserData.ID).User.NextVideo = default);

    public void Dispose()
    {
        Stop();
        Directory.Delete(Folder, recursive: true);
    }

    /// <summary>All that the server knows must be in its database too.</summary>
    private void Stop()
    {
        var lost = FindLostChanges();
        server.Dispose();
        Assert.Empty(lost);
    }

    private GameServer Start() =>
        GameServer.Start(new GameServerOptions { Folder = Folder, Clock = Clock, Seed = 1, DebugCalls = true, Log = Log.Enqueue });
}
