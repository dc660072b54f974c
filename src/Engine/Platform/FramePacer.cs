namespace Quendrix.Engine.Platform;

/// <summary>Keeps frames a sixtieth of a second apart.</summary>
internal sealed class FramePacer(TimeProvider time)
{
    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(1 / 60.0);

    private long last = time.GetTimestamp();
    private TimeSpan late;

    /// <summary>Whole milliseconds until the next frame is due.</summary>
    public int MillisecondsLeft => Math.Max(0, (int)(Frame - late - time.GetElapsedTime(last)).TotalMilliseconds);

    /// <summary>Starts a frame and tells how many seconds passed since the last one.</summary>
    public float Begin()
    {
        var now = time.GetTimestamp();
        var passed = time.GetElapsedTime(last, now);
        // What a frame is late by is taken off the next wait, so that the average is right.
        late = passed + late - Frame;
        if (late < -Frame || late > Frame) late = TimeSpan.Zero;
        last = now;
        return (float)passed.TotalSeconds;
    }

    /// <summary>After a pause: the time that has passed doesn't count.</summary>
    public void Restart() => last = time.GetTimestamp();
}
