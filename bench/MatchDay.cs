using BenchmarkDotNet.Attributes;
using Microsoft.Extensions.Time.Testing;
using Quendrix.Server;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Bench;

/// <summary>A day of a league: seven matches, one of them a manager's, with its record, money and tired players, stored on disk.</summary>
[InProcess]
[IterationCount(20), InvocationCount(1), WarmupCount(5)]
public class MatchDay
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
    private readonly FakeTimeProvider clock = new(new DateTimeOffset(2031, 5, 4, 9, 0, 0, TimeSpan.Zero));
    private Store store = null!;
    private Guid league;

    [GlobalSetup]
    public void Begin()
    {
        store = new Store(new GameServerOptions { Folder = folder, Seed = 1, Clock = clock });
        var club = store.Run(static work => Registration.Register(work, "bench", "Ada", nation: null).ClubId);
        league = store.Run(work => work.Look<Model.Account.ClubData>(club).LeagueID);
    }

    [IterationSetup]
    public void Sleep() => clock.Advance(TimeSpan.FromDays(1));

    [Benchmark]
    public void Settle() => store.Run(work => new MatchDays(work).Settle(league));

    [GlobalCleanup]
    public void End()
    {
        store.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
