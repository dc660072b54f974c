using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Cup.Batting;

/// <summary>A picture that flies, shakes and spins. One factor slows all of it down.</summary>
internal sealed class BallController : Image, IEachFrame
{
    private Vector2 at, start, target;
    private float duration, passed;
    private Action? onFinishMoved;

    public BallController(string sprite, float width, float height)
    {
        Place = Place.Center(width, height);
        SpriteName = sprite;
        IgnoresPointer = true;
    }

    public float TimeFactor { get; set; } = 1;

    /// <summary>In UI units.</summary>
    public float ShakeIntensity { get; set; }

    /// <summary>Degrees a second.</summary>
    public float RotateSpeed { get; set; }

    /// <summary>From the middle of the screen.</summary>
    public Vector2 At
    {
        get => at;
        set
        {
            (at, duration) = (value, 0);
            Position = value;
        }
    }

    /// <summary>Flies in a straight line.</summary>
    public void StartMoveToTarget(Vector2 target, float duration, Action? finished = null) =>
        (start, this.target, this.duration, passed, onFinishMoved) = (at, target, duration, 0, finished);

    public void StartScaleLerp(float from, float to, float seconds) =>
        Animate(seconds, progress => Scale = new Vector2(float.Lerp(from, to, progress)), EaseType.linear, property: nameof(Scale));

    public void EachFrame(float seconds)
    {
        seconds *= TimeFactor;
        Rotation += RotateSpeed * seconds;
        if (duration > 0) Move(seconds);
        Position = at + ShakeIntensity * TimeFactor * new Vector2(Random.Shared.NextSingle() - 0.5f, Random.Shared.NextSingle() - 0.5f);
    }

    private void Move(float seconds)
    {
        passed += seconds;
        at = Vector2.Lerp(start, target, Math.Min(1, passed / duration));
        if (passed < duration) return;
        duration = 0;
        onFinishMoved?.Invoke();
    }
}
