using System.Diagnostics;
using System.Net.WebSockets;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Wire;
using Quendrix.Server;

namespace Quendrix.Bench;

/// <summary>How long one manager's question waits at the most while another keeps the server busy.</summary>
internal sealed class Patience : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
    private readonly MovableClock clock = new();
    private readonly GameServer server;

    private Patience() => server = GameServer.Start(new GameServerOptions { Folder = folder, Seed = 1, Clock = clock });

    public static int Run()
    {
        using var patience = new Patience();
        patience.Measure().GetAwaiter().GetResult();
        return 0;
    }

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private async Task Measure()
    {
        using var other = await Connect();
        var login = await Ask(other, "AutoRegister", new { UID = "other", ManagerName = "Ben", SkipTutorial = true, MentorClubID = Guid.Empty });
        for (var round = 0; round < 3; round++)
        {
            using var busy = await Connect();
            var device = $"busy {round}";
            var club = await Ask(busy, "AutoRegister", new { UID = device, ManagerName = "Ada", SkipTutorial = true, MentorClubID = Guid.Empty });
            clock.Advance(TimeSpan.FromDays(26));
            // His own matches are none of what the others keep him waiting for.
            await Ask(other, "Authenticate", new { UID = "other" });
            await Compare("a login after 26 days", other, () => Ask(busy, "Authenticate", new { UID = device }));
            await Compare("ten cup matches", other, () => PlayCups(busy, (Guid)club["ClubData"]!["ID"]!));
            clock.Advance(TimeSpan.FromDays(3));
            var squad = (Guid)club["CricketSquadData"]!["ID"]!;
            await Compare("the step into the next season", other, () => Ask(busy, "UpdateSquadForNextSeason", new { SquadID = squad }));
        }
    }

    private static async Task PlayCups(ClientWebSocket socket, Guid club)
    {
        var cup = (await Ask(socket, "GetCupLobbyInfo", new { clubId = club }))["CupData"]![3]!["id"];
        for (var i = 0; i < 10; i++)
        {
            var draw = await Ask(socket, "RequestCupOpponent", new { clubId = club, cupId = cup });
            if (draw["CupMatchingData"] is not { } matching) return;
            await Ask(socket, "RequestNewCupGame", new { clubId = club, cupId = cup, matchData = matching["MatchInfo"], isSkipLiveMatch = true });
        }
    }

    private static async Task Compare(string what, ClientWebSocket other, Func<Task> work)
    {
        var longest = TimeSpan.Zero;
        var watch = Stopwatch.StartNew();
        var busy = Task.Run(work);
        while (!busy.IsCompleted)
        {
            var asked = Stopwatch.GetTimestamp();
            await Ask(other, "GetLeagueStatus", new { });
            longest = TimeSpan.FromTicks(Math.Max(longest.Ticks, Stopwatch.GetElapsedTime(asked).Ticks));
        }
        await busy;
        Console.WriteLine($"{what}: {watch.ElapsedMilliseconds} ms; somebody else waits at most {longest.TotalMilliseconds:0} ms");
    }

    private async Task<ClientWebSocket> Connect()
    {
        var socket = new ClientWebSocket();
        await socket.ConnectAsync(server.SocketAddress, CancellationToken.None);
        return socket;
    }

    private static async Task<JObject> Ask(ClientWebSocket socket, string action, object values)
    {
        var request = new NetworkCommunicationModel(action);
        request.AddValues(values);
        await socket.SendAsync(NetworkSerialization.Serialize(request), WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None);
        using var reply = new MemoryStream();
        var buffer = new byte[1 << 16];
        while (true)
        {
            var frame = await socket.ReceiveAsync(buffer.AsMemory(), CancellationToken.None);
            reply.Write(buffer, 0, frame.Count);
            if (frame.EndOfMessage) return NetworkSerialization.Deserialize(reply.GetBuffer().AsSpan(0, (int)reply.Length)).Values;
        }
    }

    private sealed class MovableClock : TimeProvider
    {
        private TimeSpan ahead;

        public void Advance(TimeSpan time) => ahead += time;

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + ahead;
    }
}
