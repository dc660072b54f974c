using System.Diagnostics;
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
        using var other = await Visitor.Enter(server.SocketAddress);
        await other.Register("other", "Ben");
        for (var round = 0; round < 3; round++)
        {
            using var busy = await Visitor.Enter(server.SocketAddress);
            var device = $"busy {round}";
            var club = await busy.Register(device, "Ada");
            clock.Advance(TimeSpan.FromDays(26));
            // His own matches are none of what the others keep him waiting for.
            await other.Ask("Authenticate", new { UID = "other" });
            await Compare("a login after 26 days", other, () => busy.Ask("Authenticate", new { UID = device }));
            await Compare("ten cup matches", other, () => PlayCups(busy, (Guid)club["ClubData"]!["ID"]!));
            clock.Advance(TimeSpan.FromDays(3));
            var squad = (Guid)club["CricketSquadData"]!["ID"]!;
            await Compare("the step into the next season", other, () => busy.Ask("UpdateSquadForNextSeason", new { SquadID = squad }));
        }
    }

    private static async Task PlayCups(Visitor manager, Guid club)
    {
        var cup = (await manager.Ask("GetCupLobbyInfo", new { clubId = club }))["CupData"]![3]!["id"];
        for (var i = 0; i < 10; i++)
        {
            var draw = await manager.Ask("RequestCupOpponent", new { clubId = club, cupId = cup });
            if (draw["CupMatchingData"] is not { } matching) return;
            await manager.Ask("RequestNewCupGame", new { clubId = club, cupId = cup, matchData = matching["MatchInfo"], isSkipLiveMatch = true });
        }
    }

    private static async Task Compare(string what, Visitor other, Func<Task> work)
    {
        var longest = TimeSpan.Zero;
        var watch = Stopwatch.StartNew();
        var busy = Task.Run(work);
        while (!busy.IsCompleted)
        {
            var asked = Stopwatch.GetTimestamp();
            await other.Ask("GetLeagueStatus", new { });
            longest = TimeSpan.FromTicks(Math.Max(longest.Ticks, Stopwatch.GetElapsedTime(asked).Ticks));
        }
        await busy;
        Console.WriteLine($"{what}: {watch.ElapsedMilliseconds} ms; somebody else waits at most {longest.TotalMilliseconds:0} ms");
    }
}
