namespace Quendrix.Engine.Sound;

/// <summary>A hiss or a knock around a pitch: air, cloth, wood, drums.</summary>
/// <param name="Decay">Seconds in which it fades to a thousandth.</param>
/// <param name="Focus">1 is broad; from about 10 on the pitch can be heard.</param>
public sealed record Noise(float Decay, float Focus = 1) : Voice
{
    private protected override void Fill(Span<float> samples, float pitch)
    {
        var random = new Random(1);
        var shrink = MathF.Pow(0.001f, 1 / (Decay * SoundClip.SampleRate));
        var (low, band, level) = (0f, 0f, 1f);
        for (var i = 0; i < samples.Length; i++)
        {
            // A state-variable filter, whose middle output is the band around the pitch.
            var width = 2 * MathF.Sin(MathF.PI * Math.Min(PitchAt(pitch, (float)i / SoundClip.SampleRate) / SoundClip.SampleRate, 0.16f));
            low += width * band;
            band += width * (random.NextSingle() * 2 - 1 - low - band / Focus);
            samples[i] = band * level;
            level *= shrink;
        }
    }
}
