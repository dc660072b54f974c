using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Routines;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Motion;
using SkiaSharp;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>How it all begins: out of the dark a ball comes flying, hits the screen from behind, and drops. A press ends it.</summary>
internal sealed class ScreenBreakAnimation : Panel, IPressHandler
{
    private const float ThrowSeconds = 0.6f;
    private const float HitSeconds = 0.3f;
    private const float StickSeconds = 1;
    private const float FallSeconds = 0.5f;
    private const float FadeSeconds = 0.4f;

    /// <summary>In parts of the screen, from its middle.</summary>
    private static readonly Vector2 start = new(-0.32f, -0.2f), peak = new(-0.16f, 0.3f), hit = new(-0.08f, 0.02f), fall = new(-0.08f, -0.8f);

    private readonly Image ball = new() { SpriteName = "cricket_ball", Place = Place.Center(330, 330), CatchesPointer = false };
    private Action? ended;

    public ScreenBreakAnimation()
    {
        (Place, Fill, Active, ClipsChildren) = (Place.Fill, new SKColor(0xFF020C09), false, true);
        Add(ball);
    }

    public bool IsPlaying => ended is not null;

    public void PlayAnimation(Action ended)
    {
        this.ended = ended;
        (Active, Opacity) = (true, 1);
        Run(Play());
    }

    public void Pressed(PointerEvent pointer) => Finish();

    public void Released(PointerEvent pointer)
    {
    }

    /// <summary>The page below can be used at once, while the dark still goes.</summary>
    public void Finish()
    {
        if (ended is not { } then) return;
        ended = null;
        IgnoresPointer = true;
        Animate(FadeSeconds, progress => Opacity = 1 - progress, end: () => Active = false, property: nameof(Finish));
        then();
    }

    private IEnumerator<Wait> Play()
    {
        Animate(ThrowSeconds + HitSeconds, progress => ball.Rotation = -540 * progress, EaseType.linear, property: nameof(Rotation));
        yield return Fly(start, peak, 0.05f, 0.1f, ThrowSeconds, EaseType.easeOutCirc);
        yield return Fly(peak, hit, 0.1f, 1, HitSeconds, EaseType.easeInOutCubic);
        SoundManager.Instance.Play("training_batting");
        var crack = new BreakEffect { SpriteName = "shatter", Place = Place.Center(1100, 1100), CatchesPointer = false };
        Add(crack).Position = hit * ActualSize;
        yield return Wait.Seconds(StickSeconds);
        yield return Fly(hit, fall, 1, 1, FallSeconds, EaseType.easeInOutSine);
        Finish();
    }

    private Wait Fly(Vector2 from, Vector2 to, float size, float nextSize, float seconds, EaseType ease)
    {
        Animate(seconds, progress =>
        {
            ball.Position = Vector2.Lerp(from, to, progress) * ActualSize;
            ball.Scale = new Vector2(float.Lerp(size, nextSize, progress));
        }, ease, property: nameof(Fly));
        return Wait.Seconds(seconds);
    }
}
