using SDL;
using static SDL.SDL3;

namespace Quendrix.Engine.Sound;

/// <summary>
/// One clip in a stream of its own. Its samples are handed over some seconds ahead, so that no delay of the game is heard.
/// </summary>
internal sealed unsafe class SdlPlayingSound : IPlayingSound
{
    private const int BytesAhead = 4 * SoundClip.SampleRate * sizeof(float);

    private readonly Lock gate = new();
    private readonly SDL_AudioDeviceID device;
    private readonly bool loop;
    private SDL_AudioStream* stream;
    private float[]? samples;
    private int position;
    private bool isPaused;

    public SdlPlayingSound(SoundClip clip, float volume, bool loop, SDL_AudioDeviceID device)
    {
        this.device = device;
        this.loop = loop;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = SoundClip.SampleRate };
        stream = SDL_CreateAudioStream(&format, null);
        Volume = volume;
        SDL_BindAudioStream(device, stream);
        clip.Samples.ContinueWith(rendered => Begin(clip.Name, rendered), TaskContinuationOptions.ExecuteSynchronously);
    }

    public bool IsPlaying
    {
        get
        {
            lock (gate) return !isPaused && !IsOver;
        }
    }

    public bool HasBegun
    {
        get
        {
            lock (gate) return samples is not null;
        }
    }

    public float Volume
    {
        get;
        set
        {
            field = value;
            lock (gate) SDL_SetAudioStreamGain(stream, value);
        }
    }

    private bool IsOver => stream is null || samples is not null && position == samples.Length && SDL_GetAudioStreamQueued(stream) == 0;

    public void Pause()
    {
        lock (gate)
        {
            isPaused = true;
            SDL_UnbindAudioStream(stream);
        }
    }

    public void Resume()
    {
        lock (gate)
        {
            if (isPaused) SDL_BindAudioStream(device, stream);
            isPaused = false;
        }
    }

    public void Stop()
    {
        lock (gate)
        {
            SDL_DestroyAudioStream(stream);
            stream = null;
        }
    }

    /// <summary>Hands over what is heard next.</summary>
    /// <returns>False when the clip is over.</returns>
    internal bool Feed()
    {
        lock (gate)
        {
            if (IsOver) Stop();
            while (stream is not null && samples is not null && position < samples.Length && SDL_GetAudioStreamQueued(stream) < BytesAhead)
                HandOver(samples);
            return stream is not null;
        }
    }

    private void Begin(string name, Task<float[]> rendered)
    {
        if (rendered.Exception is { } exception)
        {
            Log.Error($"The sound {name} can't be rendered", exception);
            Stop();
            return;
        }
        lock (gate) samples = rendered.Result;
        Feed();
    }

    private void HandOver(float[] all)
    {
        var count = Math.Min(all.Length - position, SoundClip.SampleRate);
        bool isTaken;
        fixed (float* first = &all[position]) isTaken = SDL_PutAudioStreamData(stream, (nint)first, count * sizeof(float));
        if (!isTaken)
        {
            // There is no device to play on. A loop would wait forever for its turn.
            Stop();
            return;
        }
        position += count;
        if (position < all.Length) return;
        if (loop) position = 0;
        else SDL_FlushAudioStream(stream);
    }
}
