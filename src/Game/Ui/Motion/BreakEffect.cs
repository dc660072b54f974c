using Quendrix.Engine.Drawing;

namespace Quendrix.Game.Ui.Motion;

/// <summary>A picture of something broken, which stays a moment, fades and is gone.</summary>
public sealed class BreakEffect : Image
{
    private const float FadeSeconds = 0.4f;

    public float delay { get; init; } = 0.5f;

    protected override void OnCreated()
    {
        base.OnCreated();
        Animate(FadeSeconds, progress => Opacity = 1 - progress, delay: delay, end: Destroy);
    }
}
