namespace Quendrix.Server.Chat;

/// <summary>How much somebody may still say. It grows back by the second, so that nobody floods the others.</summary>
internal sealed class Allowance
{
    /// <summary>Whoever goes on this far beyond it is no player.</summary>
    private const int Patience = 200;

    private double left = Balance.Chats.Breath;
    private long since;

    public bool IsAbused => left < -Patience;

    public bool Take(TimeProvider clock)
    {
        Grow(clock);
        // Whoever has gone too far finds the way back in a minute.
        left = Math.Max(left - 1, -Patience - 1);
        return left >= 0;
    }

    /// <summary>It is as good as new.</summary>
    public bool IsWhole(TimeProvider clock)
    {
        Grow(clock);
        return left >= Balance.Chats.Breath;
    }

    private void Grow(TimeProvider clock)
    {
        var now = clock.GetTimestamp();
        if (since != 0)
            left = Math.Min(Balance.Chats.Breath, left + clock.GetElapsedTime(since, now).TotalSeconds * Balance.Chats.PerSecond);
        since = now;
    }
}
