namespace Quendrix.Server.Data;

/// <summary>
/// The world's date. It follows the machine's clock, but goes on when somebody sets that back by days: else all that the world
/// waits for would be as many days further away.
/// </summary>
[Kind("Calendar")]
internal sealed class Calendar
{
    /// <summary>In days. Whoever was away for so long has missed one season at most.</summary>
    private const int Season = 28;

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
        else if (IsNearlyRight(clock)) DaysAhead = (Today - clock.Date).Days;
        var now = clock.AddDays(DaysAhead);
        var back = (Today - now.Date).Days;
        // One day can be a small correction around midnight.
        if (back > 1)
        {
            DaysAhead += back;
            now = now.AddDays(back);
        }
        if (now.Date > Today) Today = now.Date;
        return now;
    }

    /// <summary>
    /// It was only wrong for a while. Meanwhile the world may have passed a midnight too early; then the days that it is ahead would
    /// throw it forward.
    /// </summary>
    private bool IsRightAgain(DateTime clock) =>
        clock.Date >= Today || clock.Date == Today.AddDays(-1) && clock.AddDays(DaysAhead - 1).Date > Today;

    /// <summary>
    /// Somebody has set it after a long time, but to the wrong month, say. As many days ahead as before, the world would be years further.
    /// </summary>
    private bool IsNearlyRight(DateTime clock) =>
        (clock.AddDays(DaysAhead).Date - Today).Days is var leap && leap > Season && leap > (Today - clock.Date).Days;
}
