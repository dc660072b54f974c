using Quendrix.Server;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Bench.Seasons;

/// <summary>Ten seasons of three managers who never meet, in several worlds. The README says what the table should look like.</summary>
internal static class TenSeasons
{
    private const int Seasons = 10, Days = 28;

    public static int Run(int worlds)
    {
        var results = Enumerable.Range(1, worlds).AsParallel().WithDegreeOfParallelism(Math.Min(worlds, 4)).Select(PlayWorld).ToList();
        foreach (var name in results[0].Keys)
        {
            Console.WriteLine($"\n{name}\n{"season",8}{"league",10}{"wins",8}{"place",8}{"money",10}{"ability",10}{"manager",10}{"tokens",8}");
            for (var season = 0; season < Seasons; season++)
            {
                var now = results.ConvertAll(world => world[name][season]);
                Console.WriteLine($"{season + 1,8}{now.Average(static one => one.Level),10:0.0}{now.Average(static one => one.Wins),8:0.0}{now.Average(static one => one.Place),8:0.0}" +
                    $"{now.Average(static one => one.Money),10:0}{now.Average(static one => one.Ability),10:0}{now.Average(static one => one.ManagerLevel),10:0}{now.Average(static one => one.Tokens),8:0}");
            }
        }
        return 0;
    }

    private static Dictionary<string, List<SeasonResult>> PlayWorld(int seed)
    {
        var folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
        var clock = new DaysClock();
        var options = new GameServerOptions { Folder = folder, Seed = seed, Clock = clock, Log = Console.WriteLine };
        var results = new Dictionary<string, List<SeasonResult>>();
        using (var store = new Store(options))
        {
            var server = new ActionTable(store, Console.WriteLine);
            foreach (var manager in new SimulatedManager[] { new(server, "does nothing"), new SensibleManager(server, "plays with sense"), new CarefulManager(server, "counts every coin") })
            {
                results[manager.Name] = [];
                manager.Register();
                Play(manager, clock, results[manager.Name]);
                clock.Now = clock.Now.AddDays(Days);
            }
        }
        Directory.Delete(folder, recursive: true);
        return results;
    }

    private static void Play(SimulatedManager manager, DaysClock clock, List<SeasonResult> results)
    {
        for (var season = 0; season < Seasons; season++)
        {
            for (var day = 0; day < Days - 1; day++)
            {
                manager.Live(season == 0 ? day + 1 : day);
                clock.Now = clock.Now.AddDays(1);
            }
            results.Add(manager.Finish());
            clock.Now = clock.Now.AddDays(1);
        }
    }
}
