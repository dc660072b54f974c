using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Sound;

/// <summary>Plays clips on the player's sound device. Without one they pass in silence.</summary>
public sealed class SdlSound : ISoundOutput, IDisposable
{
    private static readonly TimeSpan FeedEvery = TimeSpan.FromSeconds(1);

    private readonly List<SdlPlayingSound> playing = [];
    private readonly SDL_AudioDeviceID device = OpenDevice();
    private readonly Timer feeding;

    public SdlSound() => feeding = new Timer(_ => Feed(), null, FeedEvery, FeedEvery);

    public IPlayingSound Play(SoundClip clip, float volume = 1, bool loop = false)
    {
        var sound = new SdlPlayingSound(clip, volume, loop, device);
        lock (playing) playing.Add(sound);
        return sound;
    }

    public void Pause(bool paused)
    {
        if (paused) SDL_PauseAudioDevice(device);
        else SDL_ResumeAudioDevice(device);
    }

    public void Dispose()
    {
        feeding.Dispose();
        lock (playing) playing.ForEach(static sound => sound.Stop());
        SDL_CloseAudioDevice(device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private static SDL_AudioDeviceID OpenDevice()
    {
        // Without a card ALSA finds nothing and fills the console with complaints; sound servers may still bring some.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd")) SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8);
        if (TryOpenDevice() is { } found) return found;
        Log.Warning($"There is no sound device, so the game is silent: {SDL_GetError()}.");
        // This driver takes sound at the usual pace and drops it. It's needed even where the player has asked for another one.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, "dummy"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
        return TryOpenDevice() ?? default;
    }

    private static unsafe SDL_AudioDeviceID? TryOpenDevice()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        return device == default ? null : device;
    }

    private void Feed()
    {
        lock (playing) playing.RemoveAll(static sound => !sound.Feed());
    }
}
