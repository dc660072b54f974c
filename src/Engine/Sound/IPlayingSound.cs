namespace Quendrix.Engine.Sound;

/// <summary>A clip on its way. Where there is no sound device it still runs its time.</summary>
public interface IPlayingSound
{
    bool IsPlaying { get; }

    /// <summary>False while its samples are still rendered.</summary>
    bool HasBegun { get; }

    float Volume { get; set; }

    void Pause();

    void Resume();

    void Stop();
}
