namespace Quendrix.Engine.Sound;

/// <summary>Sound as mono samples from -1 to 1, rendered by code.</summary>
public sealed record SoundClip(string Name, float[] Samples)
{
    public const int SampleRate = 44100;

    public double Seconds => (double)Samples.Length / SampleRate;
}
