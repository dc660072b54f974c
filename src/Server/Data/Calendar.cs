namespace Quendrix.Server.Data;

/// <summary>
/// The world's date. It follows the machine's clock, but goes on when somebody sets that back by days: else all that the world
/// waits for would be as many days further away.
/// </summary>
[Kind("Calendar")]
internal sealed class Calendar
{
    /// <summary>In days. When a clock that is behind leaps further, somebody has rather set it, though not quite right, than been away.</summary>
    private const int LongestPause = 28;

    /// <summary>The last day that the world has seen.</summary>
    public DateTime Today { get; set; }

    /// <summary>How far the world is ahead of the machine's clock.</summary>
    public int DaysAhead { get; set; }

    /// <summary>How far developers have moved it on besides.</summary>
    public int MinutesAhead { get; set; }

    public DateTime Follow(DateTime clock)
    {
        clock = clock.AddMinutes(MinutesAhead);
        if (IsRightAgain(clock)) DaysAhead = 0;
        // One day back can be a small correction around midnight. After any other leap the world goes on where it was.
        else if ((clock.AddDays(DaysAhead).Date - Today).Days is var leap and (< -1 or > LongestPause)) DaysAhead -= leap;
        var now = clock.AddDays(DaysAhead);
        if (now.Date > Today) Today = now.Date;
        return now;
    }

    /// <summary>
    /// It was only wrong for a while. Meanwhile the world may have passed a midnight too early; then the days that it is ahead would
    /// throw it forward.
    /// </summary>
    private bool IsRightAgain(DateTime clock) =>
        clock.Date >= Today || clock.Date == Today.AddDays(-1) && clock.AddDays(DaysAhead - 1).Date > Today;
}
