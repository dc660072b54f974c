namespace Quendrix.Engine.Sound;

/// <summary>A sound with a pitch, put together from pure tones.</summary>
public sealed record Tone(params Partial[] Partials) : Voice
{
    /// <summary>Pitch, decay and vibrato are followed in steps of this many samples.</summary>
    private const int Block = 64;

    private const float HighestPitch = SoundClip.SampleRate * 0.45f;

    /// <summary>How far the pitch swings, as a share of it.</summary>
    public float Vibrato { get; init; }

    public float VibratoRate { get; init; } = 5;

    private protected override void Fill(Span<float> samples, float pitch)
    {
        foreach (var partial in Partials) Add(partial, samples, pitch);
    }

    /// <summary>A point that turns on a shrinking circle draws a fading sine, without a sine to work out for each sample.</summary>
    private void Add(Partial partial, Span<float> samples, float pitch)
    {
        var shrink = MathF.Pow(0.001f, 1 / (partial.Decay * SoundClip.SampleRate));
        var (x, y) = (partial.Level, 0f);
        for (var start = 0; start < samples.Length; start += Block)
        {
            var frequency = FrequencyAt((float)start / SoundClip.SampleRate, pitch) * partial.Ratio;
            if (frequency > HighestPitch) return;
            var (sin, cos) = MathF.SinCos(MathF.Tau * frequency / SoundClip.SampleRate);
            (sin, cos) = (sin * shrink, cos * shrink);
            foreach (ref var sample in samples.Slice(start, Math.Min(Block, samples.Length - start)))
            {
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
                sample += y;
            }
        }
    }

    private float FrequencyAt(float second, float pitch) =>
        PitchAt(pitch, second) * (1 + Vibrato * MathF.Sin(MathF.Tau * VibratoRate * second));
}
