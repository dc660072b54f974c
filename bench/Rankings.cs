using System.Diagnostics;
using Quendrix.Model.Social;
using Quendrix.Server;
using Quendrix.Server.World;

namespace Quendrix.Bench;

/// <summary>
/// How long the rankings of a world with ten thousand clubs take: right after the server has started, again, and on another day.
/// </summary>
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
        using var manager = await Visitor.Enter(server.SocketAddress);
        Console.WriteLine(when);
        if (register) await manager.Register("bench", "Ada");
        else await Time(manager, "login", () => manager.Ask("Authenticate", new { UID = "bench" }));
        foreach (var round in new[] { "first", "again" })
        {
            foreach (var type in Enum.GetValues<LeaderBoradType>())
            {
                await Time(manager, $"{round} {type}", () => type switch
                {
                    LeaderBoradType.AllianceScore => manager.Ask("GetAllianceLeaderboard", new { }),
                    LeaderBoradType.LeagueWon or LeaderBoradType.LeagueConsecutiveWon => manager.Ask("GetLeagueGlobalLeaderboard",
                        new { LeagueLeaderboardType = type }),
                    _ => manager.Ask("GetCupGlobalLeaderboard", new { CupLeaderboardType = type }),
                });
            }
            await Time(manager, $"{round} fame", () => manager.Ask("GetLeaderboard", new { }));
        }
        if (!register) await Time(manager, "second login", () => manager.Ask("Authenticate", new { UID = "bench" }));
    }

    private GameServer Start() => GameServer.Start(new GameServerOptions { Folder = folder, Seed = 1, Clock = clock });

    private static async Task Time(Visitor manager, string what, Func<Task> ask)
    {
        var (watch, before) = (Stopwatch.StartNew(), Environment.CpuUsage.TotalTime);
        await ask();
        var (took, worked) = (watch.Elapsed, Environment.CpuUsage.TotalTime - before);
        Console.WriteLine($"    {what,-28}{took.TotalMilliseconds,7:0.0} ms, " +
            $"{worked.TotalMilliseconds,6:0.0} ms of a processor, {manager.AnswerLength / 1024,6} KB");
    }
}
