using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using SkiaSharp;

namespace Quendrix.Game.Ui.Motion;

/// <summary>Runs values from one to another. A tween belongs to a node and dies with it; then nothing more is called.</summary>
public static class AnimTween
{
    /// <summary>Moves an element to a place in world space, from where it is when the delay is over.</summary>
    public static Tween MoveTo(Element target, Vector2 position, float time, EaseType easeType, Action? oncomplete = null, float delay = 0)
    {
        var start = Vector2.Zero;
        return target.Animate(time, progress => target.WorldPosition = Vector2.Lerp(start, position, progress), easeType, delay,
            begin: () => start = target.WorldPosition, end: oncomplete, property: nameof(MoveTo));
    }

    /// <param name="onupdate">Called each frame with the present value, the last time with exactly <paramref name="to"/>.</param>
    public static Tween ValueTo(Node go, float from, float to, float time, EaseType easeType, Action<float> onupdate,
        Action? oncomplete = null, float delay = 0) =>
        go.Animate(time, progress => onupdate(float.Lerp(from, to, progress)), easeType, delay, end: oncomplete);

    public static Tween ValueTo(Node go, Vector2 from, Vector2 to, float time, EaseType easeType, Action<Vector2> onupdate,
        Action? oncomplete = null) =>
        go.Animate(time, progress => onupdate(Vector2.Lerp(from, to, progress)), easeType, end: oncomplete);

    public static Tween ValueTo(Node go, SKColor from, SKColor to, float time, EaseType easeType, Action<SKColor> onupdate,
        Action? oncomplete = null) =>
        go.Animate(time, progress => onupdate(Mix(from, to, progress)), easeType, end: oncomplete);

    /// <summary>Cuts a phase out of a progress: 0 before its start, 1 after its end.</summary>
    public static float SliceOneTime(float start, float end, float value) =>
        value < start ? 0 : value >= end ? 1 : (value - start) / (end - start);

    private static SKColor Mix(SKColor from, SKColor to, float share) =>
        new(Mix(from.Red, to.Red, share), Mix(from.Green, to.Green, share), Mix(from.Blue, to.Blue, share), Mix(from.Alpha, to.Alpha, share));

    private static byte Mix(byte from, byte to, float share) => (byte)Math.Clamp(MathF.Round(float.Lerp(from, to, share)), 0, 255);
}
