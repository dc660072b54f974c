/*
 * Draws a burst of circles computed anew from the age in each frame, with no state for any
 * particle. Chance gives a particle the same direction, reach and size each time, so its path
 * stays steady from frame to frame.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Engine.Motion;

/// <summary>Sparks or dust that fly out from the middle, sink and fade.</summary>
public sealed class Burst : Effect
{
    private const float Seconds = 0.9f;
    private const int Count = 36;

    public SKColor Color { get; init; } = 0xFFFFCF3F;

    /// <summary>How far down they sink; dust hangs in the air.</summary>
    public float Sinking { get; init; } = 120;

    protected override float Length => Seconds;

    protected override void Draw(SKCanvas canvas, Vector2 size, float age)
    {
        var reach = Math.Min(size.X, size.Y) / 2;
        // The remainder starts the burst again while the effect stays on: at an age of 1.35 this
        // is 0.45 / 0.9 = 0.5.
        var progress = age % Seconds / Seconds;
        var flown = Easing.Apply(EaseType.easeOutCubic, progress);
        var paint = Brush.Solid(Color.WithAlpha((byte)(Color.Alpha * (1 - progress))));
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(Chance(i, 0) * MathF.Tau);
            var distance = reach * (0.35f + 0.65f * Chance(i, 1)) * flown;
            canvas.DrawCircle(size.X / 2 + cos * distance, size.Y / 2 + sin * distance + Sinking * progress * progress,
                (3 + 5 * Chance(i, 2)) * (1 - progress / 2), paint);
        }
    }
}
