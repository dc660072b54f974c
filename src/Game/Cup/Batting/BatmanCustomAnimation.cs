using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Routines;

namespace Quendrix.Game.Cup.Batting;

/// <summary>
/// Balls rain down, a batsman comes in, winks while time stands still, and hits the ball so hard that it breaks the screen. A
/// press ends it.
/// </summary>
internal sealed class BatmanCustomAnimation : Panel, IPressHandler
{
    private const float SlowMotion = 0.06f;

    private static readonly Vector2 manOffScreenPos = new(-1400, -120), manInScreenPos = new(-420, -120);
    private static readonly Vector2 mainBallOffScreenPos = new(1400, 160), mainBallInScreenPos = new(120, -40);

    private readonly List<BallEmitter> ballEmitters = [.. Enumerable.Range(0, 6).Select(static i => new BallEmitter(new Vector2(-300 + 420 * i, -800)))];
    private readonly BallController batsman = new("batsman", 520, 738) { At = manOffScreenPos, Rotation = -30 };
    private readonly BallController mainBall = new("cricket_ball", 150, 150) { At = mainBallOffScreenPos };
    private readonly BallController wink = new("wink", 260, 260) { At = new Vector2(1400, 300) };
    private readonly BallController aura = new("aura", 520, 520) { Scale = Vector2.Zero };
    private readonly BallController starSmall = new("star_small", 300, 300) { Scale = Vector2.Zero };
    private readonly BallController shatter = new("shatter", 620, 620) { Scale = Vector2.Zero };

    public BatmanCustomAnimation()
    {
        Place = Place.Fill;
        ClipsChildren = true;
        foreach (var emitter in ballEmitters) Add(emitter);
        foreach (var actor in new[] { shatter, aura, starSmall, batsman, mainBall, wink }) Add(actor);
    }

    /// <summary>Once, at its end.</summary>
    public required Action OnFinished { get; init; }

    public void StartAnimation() => Run(Play());

    public void Pressed(PointerEvent pointer) => Finish();

    public void Released(PointerEvent pointer)
    {
    }

    private IEnumerator<Wait> Play()
    {
        foreach (var emitter in ballEmitters) emitter.IsSpawning = true;
        yield return Wait.Seconds(1);
        batsman.ShakeIntensity = 12;
        batsman.StartMoveToTarget(manInScreenPos, 0.5f);
        yield return Wait.Seconds(0.5);
        (mainBall.RotateSpeed, mainBall.ShakeIntensity) = (300, 8);
        mainBall.StartMoveToTarget(mainBallInScreenPos, 0.4f);
        yield return Wait.Seconds(0.3);
        ChangeTime(1, SlowMotion);
        yield return Wait.Seconds(0.9);
        wink.StartMoveToTarget(new Vector2(0, 300), 0.25f);
        yield return Wait.Seconds(1.7);
        wink.StartScaleLerp(1, 0, 0.2f);
        yield return Wait.Seconds(0.4);
        yield return Wait.For(Run(Hit()));
        yield return Wait.For(Run(BreakScreen()));
        Finish();
    }

    private IEnumerator<Wait> Hit()
    {
        foreach (var emitter in ballEmitters) emitter.IsSpawning = false;
        ChangeTime(SlowMotion, 1);
        Animate(0.15f, progress => batsman.Rotation = -30 * (1 - progress), EaseType.linear);
        yield return Wait.Seconds(0.15);
        (mainBall.ShakeIntensity, starSmall.At, aura.At) = (26, mainBall.At, mainBall.At);
        (starSmall.RotateSpeed, aura.RotateSpeed) = (-450, 330);
        starSmall.StartScaleLerp(0, 1, 0.3f);
        aura.StartScaleLerp(0, 1, 0.25f);
        yield return Wait.Seconds(1.2);
        starSmall.StartScaleLerp(1, 0, 0.3f);
        aura.StartScaleLerp(1, 0, 0.3f);
        yield return Wait.Seconds(0.3);
        mainBall.StartMoveToTarget(new Vector2(-1400, 900), 0.25f);
        batsman.StartMoveToTarget(manOffScreenPos, 0.25f);
        yield return Wait.Seconds(0.25);
    }

    private IEnumerator<Wait> BreakScreen()
    {
        var corner = new Vector2(ActualSize.X / 2 - 330, -ActualSize.Y / 2 + 300);
        (mainBall.At, mainBall.RotateSpeed) = (new Vector2(0, 900), 0);
        mainBall.StartMoveToTarget(corner, 0.2f);
        mainBall.StartScaleLerp(1, 1.8f, 0.2f);
        yield return Wait.Seconds(0.25);
        (shatter.At, mainBall.ShakeIntensity) = (corner, 0);
        shatter.StartScaleLerp(0, 1, 0.15f);
        yield return Wait.Seconds(0.6);
        mainBall.RotateSpeed = -120;
        mainBall.StartMoveToTarget(corner - new Vector2(0, 32), 1);
        yield return Wait.Seconds(1);
        mainBall.StartMoveToTarget(corner - new Vector2(0, 600), 0.25f);
        yield return Wait.Seconds(0.7);
    }

    /// <summary>Slows everything down or speeds it up again, but the wink.</summary>
    private void ChangeTime(float from, float to) => Animate(0.15f, progress =>
    {
        var factor = float.Lerp(from, to, progress);
        foreach (var emitter in ballEmitters) emitter.TimeFactor = factor;
        batsman.TimeFactor = mainBall.TimeFactor = factor;
    }, EaseType.linear, property: nameof(ChangeTime));

    private void Finish()
    {
        if (IsDestroyed) return;
        Destroy();
        OnFinished();
    }
}
