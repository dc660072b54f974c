using System.Runtime.CompilerServices;

namespace Quendrix.Game.Tests;

/// <summary>
/// Each test plays on a thread of the pool and keeps it. Servers and web requests of all games need others at once: the pool adds
/// them so slowly that connections would time out.
/// </summary>
internal static class ThreadPoolRoom
{
    private const int Threads = 128;

    [ModuleInitializer]
    internal static void Make() => ThreadPool.SetMinThreads(Threads, Threads);
}
