using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Sounds;

namespace Quendrix.Game.Ui;

/// <summary>Plays the game's sounds by name. The player can silence effects, music and ambience each for itself.</summary>
public sealed partial class SoundManager : Singleton<SoundManager>, IEachFrame
{
    private readonly Dictionary<string, Track> tracks;
    private readonly Dictionary<string, Routine> intervalPlays = [];
    private float timeSinceAwake;

    public SoundManager() : this(GameSounds.ByName.Values.Select(Sound.Of))
    {
    }

    public SoundManager(params IEnumerable<Sound> sounds) =>
        tracks = sounds.ToDictionary(static sound => sound.name, static sound => new Track(sound));

    public void Play(string soundName) => PlaySound(soundName, escalate: false);

    public void PlayDelayed(string soundName, float delay) => Run(PlayLater(soundName, delay));

    /// <summary>Plays the next of the sound's clips each time, as long as the plays follow each other quickly.</summary>
    public void PlayEscalate(string soundName) => PlaySound(soundName, escalate: true);

    public void Pause(string soundName) => TrackOf(soundName)?.Source?.Pause();

    /// <summary>At once, or softly where the sound has a time for that.</summary>
    public void Stop(string soundName)
    {
        if (TrackOf(soundName) is { Source: not null } track) track.FadeOut();
    }

    public bool IsPlaying(string soundName) => TrackOf(soundName)?.Source is { IsPlaying: true };

    /// <summary>Plays a sound again and again, after a random time between two numbers of seconds.</summary>
    public void StartIntervalPlay(string name, float minInterval, float maxInterval)
    {
        if (!IsIntervalPlay(name)) intervalPlays[name] = Run(Repeat(name, minInterval, maxInterval));
    }

    public void StopIntervalPlay(string name)
    {
        if (intervalPlays.Remove(name, out var routine)) routine.Stop();
        else Log.Warning($"SoundManager: cannot StopIntervalPlay() with name: {name} because it is not available.");
    }

    public bool IsIntervalPlay(string name) => intervalPlays.ContainsKey(name);

    public void EachFrame(float seconds)
    {
        timeSinceAwake += seconds;
        foreach (var track in tracks.Values)
            if (track.Advance(seconds)) UpdateVolume(track);
    }

    protected override void OnDestroyed()
    {
        foreach (var track in tracks.Values) track.Source?.Stop();
        base.OnDestroyed();
    }

    private Track? TrackOf(string soundName)
    {
        if (tracks.TryGetValue(soundName, out var track)) return track;
        Log.Error($"SoundManager: there is no sound named {soundName}.");
        return null;
    }

    private void PlaySound(string soundName, bool escalate)
    {
        if (TrackOf(soundName) is not { } track || track.Sound.type == SoundType.SFX && SFXMuted) return;
        track.Start(Stage!.Services.Sound, timeSinceAwake, escalate);
        UpdateVolume(track);
    }

    private IEnumerator<Wait> PlayLater(string soundName, float delay)
    {
        yield return Wait.Seconds(delay);
        Play(soundName);
    }

    private IEnumerator<Wait> Repeat(string name, float minInterval, float maxInterval)
    {
        while (true)
        {
            yield return Wait.Seconds(float.Lerp(minInterval, maxInterval, Random.Shared.NextSingle()));
            Play(name);
        }
    }
}
