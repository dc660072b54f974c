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
        if (sorted.Length == 0) return "no answer";
        var (half, most, last) = (sorted[sorted.Length / 2], sorted[sorted.Length * 99 / 100], sorted[^1]);
        return $"half of them within {half:0.0} ms, 99 % within {most:0.0} ms, the last after {last:0.0} ms";
    }
}
