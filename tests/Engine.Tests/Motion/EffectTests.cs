using Quendrix.Engine.Motion;
using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Engine.Tests.Motion;

public sealed class EffectTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    public static TheoryData<Effect> Effects => [new Confetti(), new Burst(), new Rays { DegreesPerSecond = 90 }];

    [Theory]
    [MemberData(nameof(Effects))]
    public void An_effect_shows_while_it_plays_and_costs_no_pictures_when_it_is_off(Effect effect)
    {
        window.Stage.Kept.Add(effect);
        Assert.False(IsSeen());
        effect.IsOn = true;
        window.Pass(6);
        Assert.True(IsSeen());
        effect.IsOn = false;
        Assert.False(IsSeen());

        effect.PlayOnce();
        window.Pass(0.5f);
        Assert.True(IsSeen());
        window.Pass(6);
        Assert.False(IsSeen());
        window.Pass(0.1f);
        Assert.False(window.Stage.Picture.IsStale);
    }

    private bool IsSeen()
    {
        using var picture = window.Snapshot();
        return picture.Pixels.Any(static color => color != SKColors.Black);
    }
}
