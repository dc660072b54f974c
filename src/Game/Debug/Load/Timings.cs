using System.Collections.Concurrent;
using System.Diagnostics;

namespace Quendrix.Game.Debug.Load;

/// <summary>How long answers took. Many write into it at once.</summary>
internal sealed class Timings
{
    private readonly ConcurrentBag<double> times;

    public Timings(params IEnumerable<double> times) => this.times = [.. times];

    public int Count => times.Count;

    public static Timings Of(IEnumerable<Timings> several) => new(several.SelectMany(static one => one.times));

    public void AddSince(long start) => times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);

    public string Describe()
    {
        var sorted = times.Order().ToArray();
        return sorted.Length == 0 ? "no answer"
            : $"half of them within {sorted[sorted.Length / 2]:0.0} ms, 99 % within {sorted[sorted.Length * 99 / 100]:0.0} ms, " +
            $"the last after {sorted[^1]:0.0} ms";
    }
}
