using System.Net;
using System.Net.WebSockets;
using BenchmarkDotNet.Attributes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Hosting;
using Quendrix.Model.Wire;
using Quendrix.Server;

namespace Quendrix.Bench;

/// <summary>
/// One request after the other on one connection, beside the web server's bare echo of the same message. A small read may take
/// twice as long.
/// </summary>
[InProcess]
public class Requests
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
    private readonly byte[] buffer = new byte[1 << 20];
    private readonly byte[] getLeagueStatus = Write("GetLeagueStatus", new { });
    private byte[] getSquad = [];
    private int written;
    private GameServer server = null!;
    private WebApplication echo = null!;
    private ClientWebSocket toServer = null!;
    private ClientWebSocket toEcho = null!;

    [GlobalSetup]
    public async Task Start()
    {
        server = GameServer.Start(new GameServerOptions { Folder = folder, Seed = 1 });
        toServer = await Connect(server.SocketAddress);
        var registration = Write("AutoRegister", new { UID = "bench", ManagerName = "Ada", SkipTutorial = true, MentorClubID = Guid.Empty });
        var length = await Ask(toServer, registration);
        var login = NetworkSerialization.Deserialize(buffer.AsSpan(0, length)).Values;
        getSquad = Write("GetSquadData", new { SquadID = (string)login["CricketSquadData"]!["ID"]! });

        echo = StartEcho();
        toEcho = await Connect(new UriBuilder(echo.Urls.First()) { Scheme = "ws" }.Uri);
    }

    [Benchmark(Baseline = true)]
    public Task<int> Echo() => Ask(toEcho, getLeagueStatus);

    [Benchmark]
    public Task<int> GetLeagueStatus() => Ask(toServer, getLeagueStatus);

    /// <summary>A reply of 25 KB.</summary>
    [Benchmark]
    public Task<int> GetSquadData() => Ask(toServer, getSquad);

    /// <summary>Waits for the disk.</summary>
    [Benchmark]
    public Task<int> TutorialCheckPoint() => Ask(toServer, Write("TutorialCheckPoint", new { Milestone = $"{written++}" }));

    [GlobalCleanup]
    public async Task Stop()
    {
        await echo.DisposeAsync();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private static WebApplication StartEcho()
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, 0));
        var app = builder.Build();
        app.UseWebSockets();
        app.Run(EchoMessages);
        app.Start();
        return app;
    }

    private static async Task EchoMessages(HttpContext context)
    {
        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        var buffer = new byte[4096];
        while (socket.State == WebSocketState.Open)
        {
            var message = await socket.ReceiveAsync(buffer.AsMemory(), context.RequestAborted);
            await socket.SendAsync(buffer.AsMemory(0, message.Count), WebSocketMessageType.Binary, true, context.RequestAborted);
        }
    }

    private static async Task<ClientWebSocket> Connect(Uri address)
    {
        var socket = new ClientWebSocket();
        await socket.ConnectAsync(address, CancellationToken.None);
        return socket;
    }

    private static byte[] Write(string action, object values)
    {
        var request = new NetworkCommunicationModel(action);
        request.AddValues(values);
        return NetworkSerialization.Serialize(request);
    }

    private async Task<int> Ask(ClientWebSocket socket, byte[] request)
    {
        await socket.SendAsync(request, WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None);
        for (var length = 0; ;)
        {
            var frame = await socket.ReceiveAsync(buffer.AsMemory(length), CancellationToken.None);
            length += frame.Count;
            if (frame.EndOfMessage) return length;
        }
    }
}
