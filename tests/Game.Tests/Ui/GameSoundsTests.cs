using Quendrix.Game.Ui.Sounds;

namespace Quendrix.Game.Tests.Ui;

public sealed class GameSoundsTests
{
    public static TheoryData<string> Names => [.. GameSounds.ByName.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task Sounds_can_be_heard_and_neither_clip_nor_crackle(string name)
    {
        var clip = GameSounds.ByName[name];
        var samples = await clip.Samples;
        Assert.InRange(samples.Max(Math.Abs), 0.1f, 0.9f);
        // Between the last sample and the first lies the seam of a loop; other sounds begin and end in silence.
        var largestStep = samples.Zip(samples.Skip(1), static (a, b) => Math.Abs(a - b)).Max();
        Assert.InRange(Math.Abs(samples[0] - samples[^1]), 0, Math.Min(largestStep, 0.02f));
    }
}
