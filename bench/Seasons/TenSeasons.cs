using Quendrix.Server;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Bench.Seasons;

/// <summary>Ten seasons of managers who never meet, in several worlds, and what the league owes them.</summary>
internal static class TenSeasons
{
    public const string Idle = "does nothing", Evenings = "comes in the evening", Sensible = "plays with sense", NeverBuilds = "never builds",
        Absent = "is sometimes away", Shrewd = "counts every coin", Viewer = "watches all videos besides",
        Banker = "buys cash for all tokens";

    public const int Seasons = 10;

    private const int Days = 28, FirstDayAway = 7, DayBack = 21;

    /// <summary>Some are left to others.</summary>
    private static readonly int cores = Math.Max(1, Environment.ProcessorCount - 2);

    /// <summary>The seasons in which somebody goes away for two weeks. Until then he lives as the sensible one.</summary>
    public static readonly int[] Holidays = [2, 3, 4, 5];

    private static readonly Dictionary<string, Func<ActionTable, Store, string, SimulatedManager>> managers = new()
    {
        [Idle] = static (server, store, name) => new SimulatedManager(server, store, name),
        [Evenings] = static (server, store, name) => new SensibleManager(server, store, name) { Trainings = 1, CupMatches = 1, DaysBetweenPurchases = 7 },
        [Sensible] = static (server, store, name) => new SensibleManager(server, store, name),
        [NeverBuilds] = static (server, store, name) => new SensibleManager(server, store, name) { Builds = false },
        [Absent] = static (server, store, name) => new SensibleManager(server, store, name),
        [Shrewd] = static (server, store, name) => new ShrewdManager(server, store, name),
        [Viewer] = static (server, store, name) => new ShrewdManager(server, store, name) { WatchesVideos = true },
        [Banker] = static (server, store, name) => new ShrewdManager(server, store, name) { BuysCash = true },
    };

    private static readonly (string Name, string Format, Func<SeasonResult, double> Get)[] columns =
    [
        ("league", "0.0", static season => season.Level), ("wins", "0.0", static season => season.Wins), ("place", "0.0", static season => season.Place),
        ("close", "P0", static season => (double)season.Close / season.Matches), ("money", "0", static season => (double)season.Money),
        ("in wins", "0", static season => season.Wealth), ("ability", "0", static season => season.Ability),
        ("manager", "0", static season => season.ManagerLevel), ("tokens", "0", static season => season.Tokens),
        ("health", "0", static season => season.HealthPacks),
    ];

    public static int Run(int worlds)
    {
        var plans = from name in managers.Keys
                    from seed in Enumerable.Range(1, worlds)
                    from holiday in name == Absent ? Holidays : [0]
                    select (Name: name, Seed: seed, Holiday: holiday);
        var lives = plans
            .AsParallel().AsOrdered().WithDegreeOfParallelism(cores).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(static life => (life.Name, Results: Play(life.Name, life.Seed, life.Holiday)))
            .ToLookup(static life => life.Name, static life => life.Results);
        foreach (var manager in lives.Where(static manager => manager.Key != Absent)) Print(manager.Key, [.. manager]);
        return new Bounds(lives).Check();
    }

    private static void Print(string name, List<List<SeasonResult>> worlds)
    {
        Console.WriteLine($"\n{name}\n{"season",10}{string.Concat(columns.Select(static column => $"{column.Name,10}"))}");
        for (var season = 1; season <= Seasons; season++)
        {
            var now = worlds.ConvertAll(world => world[season - 1]);
            Console.WriteLine($"{season,10}{string.Concat(columns.Select(column => now.Average(column.Get).ToString(column.Format).PadLeft(10)))}");
        }
    }

    /// <param name="holiday">His last season, in which he goes away; 0 for who stays for all ten.</param>
    private static List<SeasonResult> Play(string name, int seed, int holiday)
    {
        var folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
        var clock = new DaysClock();
        var results = new List<SeasonResult>();
        using (var store = new Store(new GameServerOptions { Folder = folder, Seed = seed, Clock = clock, Log = Console.WriteLine }))
        {
            var manager = managers[name](new ActionTable(store, Console.WriteLine), store, name);
            manager.Register();
            for (var season = 1; season <= (holiday > 0 ? holiday : Seasons); season++)
            {
                for (var day = 0; day < Days - 1; day++)
                {
                    var isAway = season == holiday && day is >= FirstDayAway and < DayBack;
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
