using System.Collections.Concurrent;
using System.Reflection;
using Xunit.v3;

[assembly: Quendrix.EndsInTime]

namespace Quendrix;

/// <summary>A test that hangs can't be stopped alone. It ends the run and says which one it is, so that nobody waits for ever.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class EndsInTimeAttribute : BeforeAfterTestAttribute
{
    private static readonly TimeSpan Limit = TimeSpan.FromMinutes(5);

    private readonly ConcurrentDictionary<IXunitTest, Timer> running = [];

    public override void Before(MethodInfo methodUnderTest, IXunitTest test) =>
        running[test] = new Timer(_ => End(test), null, Limit, Timeout.InfiniteTimeSpan);

    public override void After(MethodInfo methodUnderTest, IXunitTest test)
    {
        if (running.TryRemove(test, out var limit)) limit.Dispose();
    }

    private static void End(IXunitTest test)
    {
        Console.Error.WriteLine($"This test hangs: {test.TestDisplayName}");
        Environment.Exit(1);
    }
}
