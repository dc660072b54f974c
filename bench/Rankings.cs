using System.Diagnostics;
using System.Net.WebSockets;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Social;
using Quendrix.Model.Wire;
using Quendrix.Server;
using Quendrix.Server.World;

namespace Quendrix.Bench;

/// <summary>How long the rankings of a world with ten thousand clubs take: right after the server has started, again, and on another day.</summary>
internal sealed class Rankings : IDisposable
{
    private const int Clubs = 10_000;

    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
    private readonly MovableClock clock = new();

    public static int Run()
    {
        using var rankings = new Rankings();
        rankings.Measure().GetAwaiter().GetResult();
        return 0;
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private async Task Measure()
    {
        await Visit("a new world", register: true);
        using (var server = Start())
        {
            for (var made = 0; made < Clubs; made += 500)
            {
                server.Store.Run(work =>
                {
                    var maker = new ClubMaker(work, work.NewRandom());
                    for (var i = 0; i < 500; i++) maker.MakeBot(1);
                });
            }
        }
        await Visit("after a start");
        clock.Advance(TimeSpan.FromDays(1));
        await Visit("after a start on another day");
        clock.Advance(TimeSpan.FromDays(7));
        await Visit("after a start in another week");
    }

    private async Task Visit(string when, bool register = false)
    {
        using var server = Start();
        using var socket = await Connect(server);
        Console.WriteLine(when);
        if (register) await Ask(socket, "AutoRegister", new { UID = "bench", ManagerName = "Ada", SkipTutorial = true, MentorClubID = Guid.Empty });
        else await Time("login", () => Ask(socket, "Authenticate", new { UID = "bench" }));
        foreach (var round in new[] { "first", "again" })
        {
            foreach (var type in Enum.GetValues<LeaderBoradType>())
            {
                await Time($"{round} {type}", () => type switch
                {
                    LeaderBoradType.AllianceScore => Ask(socket, "GetAllianceLeaderboard", new { }),
                    LeaderBoradType.LeagueWon or LeaderBoradType.LeagueConsecutiveWon => Ask(socket, "GetLeagueGlobalLeaderboard", new { LeagueLeaderboardType = type }),
                    _ => Ask(socket, "GetCupGlobalLeaderboard", new { CupLeaderboardType = type }),
                });
            }
            await Time($"{round} fame", () => Ask(socket, "GetLeaderboard", new { }));
        }
        if (!register) await Time("second login", () => Ask(socket, "Authenticate", new { UID = "bench" }));
    }

    private GameServer Start() => GameServer.Start(new GameServerOptions { Folder = folder, Seed = 1, Clock = clock });

    private static async Task Time(string what, Func<Task<int>> ask)
    {
        var watch = Stopwatch.StartNew();
        var length = await ask();
        Console.WriteLine($"    {what,-28}{watch.Elapsed.TotalMilliseconds,7:0.0} ms {length / 1024,6} KB");
    }

    private static async Task<ClientWebSocket> Connect(GameServer server)
    {
        var socket = new ClientWebSocket();
        await socket.ConnectAsync(server.SocketAddress, CancellationToken.None);
        return socket;
    }

    private static async Task<int> Ask(ClientWebSocket socket, string action, object values)
    {
        var request = new NetworkCommunicationModel(action);
        request.AddValues(values);
        await socket.SendAsync(NetworkSerialization.Serialize(request), WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None);
        var buffer = new byte[1 << 16];
        for (var length = 0; ;)
        {
            var frame = await socket.ReceiveAsync(buffer.AsMemory(), CancellationToken.None);
            length += frame.Count;
            if (frame.EndOfMessage) return length;
        }
    }

    private sealed class MovableClock : TimeProvider
    {
        private TimeSpan ahead;

        public void Advance(TimeSpan time) => ahead += time;

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + ahead;
    }
}
