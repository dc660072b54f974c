using System.Diagnostics;
using Quendrix.Engine.Sound;

namespace Quendrix.Engine.Tests.Sound;

/// <summary>With a sound device or without; what is played is silent.</summary>
[TestClass(DisableParallelization = true)]
public sealed class SdlSoundTests
{
    private static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(1);

    private static readonly SoundClip Silence = new("silence", static () => new float[(int)(0.3 * SoundClip.SampleRate)]);

    [Fact]
    public void A_clip_takes_its_time_and_a_paused_one_waits()
    {
        using var output = new SdlSound();
        var (playing, paused, looped) = (output.Play(Silence), output.Play(Silence), output.Play(Silence, loop: true));
        paused.Pause();
        var time = Stopwatch.StartNew();
        Assert.True(SpinWait.SpinUntil(() => !playing.IsPlaying, LongestWait));
        Assert.True(time.Elapsed.TotalSeconds > 0.15);

        paused.Resume();
        Assert.True(paused.IsPlaying);
        Assert.True(looped.IsPlaying);
        looped.Stop();
        Assert.False(looped.IsPlaying);
    }

    [Fact]
    public async Task Where_nothing_can_be_played_a_loop_ends()
    {
        using var output = new SdlSound();
        await Task.Run(static () =>
        {
            var sound = new SdlPlayingSound(Silence, volume: 1, loop: true, device: default);
            SpinWait.SpinUntil(() => !sound.IsPlaying);
        }).WaitAsync(LongestWait);
    }
}
