using Quendrix.Server;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Bench.Seasons;

/// <summary>Ten seasons of three managers who never meet, in several worlds, and what the league owes them that it didn't keep.</summary>
internal static class TenSeasons
{
    public const string Idle = "does nothing", Sensible = "plays with sense", Careful = "counts every coin";

    private const int Seasons = 10, Days = 28;

    public static int Run(int worlds)
    {
        var lives = new[] { Idle, Sensible, Careful }.SelectMany(name => Enumerable.Range(1, worlds).Select(seed => (Name: name, Seed: seed)))
            .AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(static life => (life.Name, Results: Play(life.Name, life.Seed)))
            .ToLookup(static life => life.Name, static life => life.Results);
        foreach (var manager in lives) Print(manager.Key, [.. manager]);

        var missed = Bounds.Check(lives);
        foreach (var bound in missed) Console.WriteLine($"MISSED: {bound}");
        if (missed.Count == 0) Console.WriteLine("\nAll bounds hold.");
        return missed.Count;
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
            var server = new ActionTable(store, Console.WriteLine);
            SimulatedManager manager = name switch
            {
                Sensible => new SensibleManager(server, store, name),
                Careful => new CarefulManager(server, store, name),
                _ => new SimulatedManager(server, store, name),
            };
            manager.Register();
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
        Directory.Delete(folder, recursive: true);
        return results;
    }
}
