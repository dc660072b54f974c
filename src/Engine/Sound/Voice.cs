namespace Quendrix.Engine.Sound;

/// <summary>An instrument: turns a pitch and a length into samples.</summary>
public abstract record Voice
{
    /// <summary>Seconds until it's at its loudest. Even a hard sound needs a thousandth, or it crackles.</summary>
    public float Attack { get; init; } = 0.002f;

    /// <summary>Seconds in which it fades after its note has ended.</summary>
    public float Release { get; init; } = 0.05f;

    /// <summary>Where the pitch starts, as a share of the note's; it gets there in <see cref="GlideTime"/>.</summary>
    public float GlideFrom { get; init; } = 1;

    public float GlideTime { get; init; } = 0.1f;

    internal float[] Render(float pitch, double seconds)
    {
        var samples = new float[(int)((seconds + Release) * SoundClip.SampleRate)];
        Fill(samples, pitch);
        Shape(samples);
        return samples;
    }

    private protected abstract void Fill(Span<float> samples, float pitch);

    /// <summary>The pitch some seconds after the start of a note.</summary>
    private protected float PitchAt(float pitch, float second) =>
        second >= GlideTime ? pitch : pitch * MathF.Pow(GlideFrom, 1 - second / GlideTime);

    private void Shape(Span<float> samples)
    {
        var attack = Math.Min((int)(Attack * SoundClip.SampleRate), samples.Length);
        var release = Math.Min((int)(Release * SoundClip.SampleRate), samples.Length);
        for (var i = 0; i < attack; i++) samples[i] *= Curve((float)i / attack);
        for (var i = 0; i < release; i++) samples[^(i + 1)] *= Curve((float)i / release);
    }

    private static float Curve(float share) => share * share * (3 - 2 * share);
}
