namespace Quendrix.Engine.Sound;

/// <summary>Sound as mono samples from -1 to 1. Code renders them, off the game's thread, when they are first asked for.</summary>
public sealed class SoundClip(string name, Func<float[]> render)
{
    public const int SampleRate = 44100;

    private readonly Lazy<Task<float[]>> samples = new(() => Task.Run(render));

    public string Name => name;

    public Task<float[]> Samples => samples.Value;
}
