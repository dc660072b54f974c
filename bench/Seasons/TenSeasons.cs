using Quendrix.Server;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Bench.Seasons;

/// <summary>Ten seasons of managers who never meet, in several worlds, and what the league owes them.</summary>
internal static class TenSeasons
{
    public const string Idle = "does nothing", Evenings = "comes in the evening", Sensible = "plays with sense", NeverBuilds = "never builds",
        Absent = "is sometimes away", Shrewd = "counts every coin", Viewer = "watches all videos besides";

    public const int Seasons = 10;

    private const int Days = 28, FirstDayAway = 7, DayBack = 21;

    /// <summary>Some of the cores are left to others.</summary>
    private const int Cores = 3;

    /// <summary>The seasons in which somebody goes away for two weeks.</summary>
    public static readonly int[] Holidays = [4, 6, 8];

    private static readonly Dictionary<string, Func<ActionTable, Store, string, SimulatedManager>> managers = new()
    {
        [Idle] = static (server, store, name) => new SimulatedManager(server, store, name),
        [Evenings] = static (server, store, name) => new SensibleManager(server, store, name) { Trainings = 1, CupMatches = 1, DaysBetweenPurchases = 7 },
        [Sensible] = static (server, store, name) => new SensibleManager(server, store, name),
        [NeverBuilds] = static (server, store, name) => new SensibleManager(server, store, name) { Builds = false },
        [Absent] = static (server, store, name) => new SensibleManager(server, store, name),
        [Shrewd] = static (server, store, name) => new ShrewdManager(server, store, name),
        [Viewer] = static (server, store, name) => new ShrewdManager(server, store, name) { WatchesVideos = true },
    };

    public static int Run(int worlds)
    {
        var lives = managers.Keys.SelectMany(name => Enumerable.Range(1, worlds).Select(seed => (Name: name, Seed: seed)))
            .AsParallel().AsOrdered().WithDegreeOfParallelism(Cores).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(static life => (life.Name, Results: Play(life.Name, life.Seed))).ToLookup(static life => life.Name, static life => life.Results);
        foreach (var manager in lives) Print(manager.Key, [.. manager]);
        return new Bounds(lives).Check();
    }

    private static void Print(string name, List<List<SeasonResult>> worlds)
    {
        Console.WriteLine($"\n{name}\n{"season",8}{"league",10}{"wins",8}{"place",8}{"close",8}{"money",10}{"in wins",10}{"ability",10}{"manager",10}{"tokens",8}");
        for (var season = 0; season < Seasons; season++)
        {
            var now = worlds.ConvertAll(world => world[season]);
            Console.WriteLine($"{season + 1,8}{now.Average(static one => one.Level),10:0.0}{now.Average(static one => one.Wins),8:0.0}{now.Average(static one => one.Place),8:0.0}" +
                $"{now.Average(static one => (double)one.Close / one.Matches),8:P0}{now.Average(static one => one.Money),10:0}{now.Average(static one => one.Wealth),10:0}" +
                $"{now.Average(static one => one.Ability),10:0}{now.Average(static one => one.ManagerLevel),10:0}{now.Average(static one => one.Tokens),8:0}");
        }
    }

    private static List<SeasonResult> Play(string name, int seed)
    {
        var folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
        var clock = new DaysClock();
        var results = new List<SeasonResult>();
        using (var store = new Store(new GameServerOptions { Folder = folder, Seed = seed, Clock = clock, Log = Console.WriteLine }))
        {
            var manager = managers[name](new ActionTable(store, Console.WriteLine), store, name);
            manager.Register();
            for (var season = 1; season <= Seasons; season++)
            {
                for (var day = 0; day < Days - 1; day++)
                {
                    var isAway = name == Absent && Holidays.Contains(season) && day is >= FirstDayAway and < DayBack;
                    if (!isAway) manager.Live(season == 1 ? day + 1 : day, clock);
                    clock.Now = clock.Now.AddDays(1);
                }
                results.Add(manager.Finish());
                clock.Now = clock.Now.AddDays(1);
            }
        }
        Directory.Delete(folder, recursive: true);
        return results;
    }
}
