using Quendrix.Engine.Sound;

namespace Quendrix.Harness;

/// <summary>Plays nothing and remembers what was played.</summary>
public sealed class SilentSound : ISoundOutput
{
    public List<string> Played { get; } = [];

    /// <summary>How each clip was played last.</summary>
    public Dictionary<string, IPlayingSound> Last { get; } = [];

    public IPlayingSound Play(SoundClip clip, float volume = 1, bool loop = false)
    {
        Played.Add(clip.Name);
        return Last[clip.Name] = new SilentPlayingSound { Volume = volume };
    }

    public void Pause(bool paused)
    {
    }

    private sealed class SilentPlayingSound : IPlayingSound
    {
        public bool IsPlaying { get; private set; } = true;

        public bool HasBegun => true;

        public float Volume { get; set; }

        public void Pause() => IsPlaying = false;

        public void Resume() => IsPlaying = true;

        public void Stop() => IsPlaying = false;
    }
}
