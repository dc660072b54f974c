namespace Quendrix.Model.Fixtures;

/// <summary>The times to which a match can be put off.</summary>
public readonly record struct MatchTimeRange(DateTime First, DateTime Last)
{
    private static readonly TimeSpan Soonest = TimeSpan.FromMinutes(3);
    private static readonly TimeSpan RestBetween = TimeSpan.FromHours(3);
    private static readonly TimeSpan LastOfDay = TimeSpan.FromHours(21);

    /// <summary>There is no such time when the next match follows too soon.</summary>
    public bool IsOpen => First <= Last;

    /// <param name="reserved">When both clubs play.</param>
    public static MatchTimeRange Of(DateTime kickOff, IEnumerable<DateTime> reserved)
    {
        var next = reserved.Where(time => time > kickOff).DefaultIfEmpty().Min();
        return new MatchTimeRange(kickOff + Soonest, next == default ? kickOff.Date + LastOfDay : next - RestBetween);
    }

    public bool Contains(DateTime time) => time >= First && time <= Last;
}
