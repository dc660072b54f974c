using Microsoft.Extensions.Time.Testing;
using Quendrix.Engine.Platform;

namespace Quendrix.Engine.Tests.Platform;

public sealed class FramePacerTests
{
    [Theory]
    [InlineData(true, 600)]
    [InlineData(false, 200)]
    public void Waiting_whole_milliseconds_keeps_the_frame_rate(bool somethingHappens, int framesInTenSeconds)
    {
        var clock = new FakeTimeProvider();
        var pacer = new FramePacer(clock);
        clock.Advance(TimeSpan.FromSeconds(5));
        var (start, frames) = (clock.GetTimestamp(), 0);
        for (; clock.GetElapsedTime(start) < TimeSpan.FromSeconds(10); frames++)
        {
            clock.Advance(TimeSpan.FromMilliseconds(pacer.MillisecondsLeft + 0.3));
            pacer.Begin();
            if (somethingHappens) pacer.Stir();
        }
        Assert.InRange(frames, framesInTenSeconds - 2, framesInTenSeconds + 2);
    }
}
