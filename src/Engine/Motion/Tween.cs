/*
 * Counts down a delay, then calls its step with the eased progress until the time is up. TweenList
 * drives it through Advance, first with zero seconds at the start and then in each frame; Complete
 * can end it early.
 */
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Motion;

/// <summary>A change that runs over some frames. Made by <see cref="Node.Animate"/>.</summary>
public sealed class Tween
{
    private readonly float seconds;
    private readonly Action<float> step;
    private readonly EaseType ease;
    private readonly Action? end;
    private Action? begin;
    private float delay;
    private float elapsed;

    internal Tween(Node owner, float seconds, Action<float> step, EaseType ease, float delay, Action? begin, Action? end,
        string? property)
    {
        Owner = owner;
        Property = property;
        this.seconds = seconds;
        this.step = step;
        this.ease = ease;
        this.delay = delay;
        this.begin = begin;
        this.end = end;
    }

    public bool IsRunning { get; private set; } = true;

    internal Node Owner { get; }

    internal string? Property { get; }

    /// <summary>Stops where it is; its end callback doesn't run.</summary>
    public void Kill() => IsRunning = false;

    /// <summary>Jumps to the end and runs the end callback.</summary>
    public void Complete()
    {
        if (!IsRunning) return;
        // Set before the callbacks, so that a call to Complete from one of them does nothing.
        IsRunning = false;
        Begin();
        // The punch curve ends where it began, at 0.
        step(ease == EaseType.punch ? 0 : 1);
        end?.Invoke();
    }

    internal void Advance(float frameSeconds)
    {
        if (Owner.IsDestroyed) Kill();
        if (!IsRunning) return;
        if (delay > 0)
        {
            delay -= frameSeconds;
            if (delay > 0) return;
            // The part of the frame after the delay counts: with 0.1 left and a frame of 0.25,
            // 0.15 remains.
            frameSeconds = -delay;
        }
        Begin();
        elapsed += frameSeconds;
        // Tested first, so that a length of zero completes at once and isn't divided by.
        if (elapsed >= seconds) Complete();
        else step(Easing.Apply(ease, elapsed / seconds));
    }

    private void Begin()
    {
        begin?.Invoke();
        begin = null;
    }
}
