namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>Something that happens over a span of the clock.</summary>
public abstract class AnimLiveNodeBase(float startTime, float duration)
{
    private bool hasBegun;

    public float StartTime => startTime;

    public float EndTime => startTime + duration;

    public bool HasEnded { get; private set; }

    public bool IsPlaying(float time) => StartTime <= time && time <= EndTime;

    public void UpdateTime(float time)
    {
        if (time < StartTime || HasEnded) return;
        if (!hasBegun) Begin();
        hasBegun = true;
        var progress = duration > 0 ? Math.Min((time - startTime) / duration, 1) : 1;
        Apply(progress);
        HasEnded = progress >= 1;
    }

    /// <summary>Its time has come; what it starts from is as it is now.</summary>
    protected virtual void Begin()
    {
    }

    /// <param name="progress">From 0 to 1, the last time exactly 1.</param>
    protected abstract void Apply(float progress);
}
