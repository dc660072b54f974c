namespace Quendrix.Engine.Sound;

/// <summary>Plays clips; the machine mixes them.</summary>
public interface ISoundOutput
{
    IPlayingSound Play(SoundClip clip, float volume = 1, bool loop = false);

    /// <summary>Silences everything while the program is paused, and goes on after that.</summary>
    void Pause(bool paused);
}
