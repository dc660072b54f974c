namespace Quendrix.Bench.Seasons;

/// <summary>Stands still until it is told to go on.</summary>
internal sealed class DaysClock : TimeProvider
{
    public DateTimeOffset Now { get; set; } = new(2031, 5, 4, 9, 40, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => Now;
}
