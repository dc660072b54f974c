namespace Quendrix.Engine.Platform;

/// <summary>Says when the next frame is due: 60 times a second while something goes on, and less often while nothing does.</summary>
internal sealed class FramePacer(TimeProvider time)
{
    private static readonly TimeSpan Busy = TimeSpan.FromSeconds(1 / 60.0);
    private static readonly TimeSpan Resting = TimeSpan.FromSeconds(1 / 20.0);
    private static readonly TimeSpan RestsAfter = TimeSpan.FromSeconds(0.5);

    private readonly long start = time.GetTimestamp();
    private TimeSpan last;
    private TimeSpan next;
    private TimeSpan stirred;
    private DateTimeOffset lastOnWall = time.GetUtcNow();

    /// <summary>
    /// How far the wall clock went between the last two frames. It is much when the machine slept, or when somebody set the clock
    /// forwards or back.
    /// </summary>
    public TimeSpan WallTime { get; private set; }

    /// <summary>Whole milliseconds until the next frame.</summary>
    public int MillisecondsLeft
    {
        get
        {
            var due = Now - stirred < RestsAfter ? next : last + Resting;
            return Math.Max(0, (int)(due - Now).TotalMilliseconds);
        }
    }

    private TimeSpan Now => time.GetElapsedTime(start);

    /// <summary>Something happened, so more is likely to follow.</summary>
    public void Stir() => stirred = Now;

    /// <summary>Starts a frame and tells how many seconds passed since the last one.</summary>
    public float Begin()
    {
        var now = Now;
        var passed = now - last;
        // Counted from when it was due, not from when it came, or the waits' rounding would add up.
        next = now - next < Busy ? next + Busy : now + Busy;
        last = now;
        var onWall = time.GetUtcNow();
        (WallTime, lastOnWall) = ((onWall - lastOnWall).Duration(), onWall);
        return (float)passed.TotalSeconds;
    }

    /// <summary>After a pause, whose time doesn't count.</summary>
    public void Restart() => (last, lastOnWall) = (Now, time.GetUtcNow());
}
