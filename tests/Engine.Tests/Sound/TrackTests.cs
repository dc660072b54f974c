using Quendrix.Engine.Sound;

namespace Quendrix.Engine.Tests.Sound;

public sealed class TrackTests
{
    private const double Step = 0.25;

    private static readonly Voice Flute = new Tone(new Partial(1, 1)) { Release = 0.01f };

    [Fact]
    public async Task A_line_is_played_as_it_is_written()
    {
        var samples = await Track.Clip("line", 6 * Step, static track => track.Play(Flute, "A4 . | E5 - . Bb3", Step)).Samples;
        // Silent steps have no pitch.
        float[] expected = [440, 0, 659.3f, 659.3f, 0, 233.1f];
        for (var i = 0; i < expected.Length; i++) Assert.Equal(expected[i], PitchIn(samples, i * Step), tolerance: 5f);
    }

    [Fact]
    public async Task What_rings_past_the_end_of_a_loop_is_heard_at_its_beginning()
    {
        var bell = new Tone(new Partial(1, 1)) { Release = 0.4f };
        var loop = await Track.Clip("loop", 1, track => track.Play(bell, 440, at: 0.9, seconds: 0.1), loops: true).Samples;
        var once = await Track.Clip("once", 1, track => track.Play(bell, 440, at: 0.9, seconds: 0.1)).Samples;
        Assert.True(loop[..4410].Max() > 0.1f);
        Assert.True(once[..4410].Max() == 0);
        Assert.InRange(once[^1], -0.001f, 0.001f);
    }

    /// <summary>Counts how often the sound swings up in the middle of a step.</summary>
    private static float PitchIn(float[] samples, double start)
    {
        const double seconds = 0.2;
        var part = samples.AsSpan((int)((start + 0.02) * SoundClip.SampleRate), (int)(seconds * SoundClip.SampleRate));
        var swings = 0;
        for (var i = 1; i < part.Length; i++)
            if (part[i - 1] < -1e-6f != part[i] < -1e-6f) swings++;
        return (float)(swings / 2.0 / seconds);
    }
}
