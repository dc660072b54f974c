/*
 * Paints a round glow through a clip of turning wedges. Draw turns the unit Shape, scales it to
 * half the shorter side, clips to it and then paints the Glow unturned. The shape and the glow are
 * shared by all instances.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Engine.Motion;

/// <summary>Light that turns slowly behind a prize.</summary>
public sealed class Rays : Effect
{
    private const int Count = 12;

    /// <summary>The shape of the rays in a circle around the origin with a radius of 1.</summary>
    private static readonly SKPath Shape = CreateShape();

    private static readonly Glow Light = new();

    public float DegreesPerSecond { get; init; } = 20;

    /// <summary>
    /// One full turn: 360 / 20 = 18 seconds by default.
    /// </summary>
    protected override float Length => 360 / DegreesPerSecond;

    /// <summary>The light itself doesn't turn: it is kept, and seen through the turning rays.</summary>
    protected override void Draw(SKCanvas canvas, Vector2 size, float age)
    {
        var radius = Math.Min(size.X, size.Y) / 2;
        var matrix = canvas.TotalMatrix;
        canvas.Save();
        canvas.Translate(size.X / 2, size.Y / 2);
        canvas.RotateDegrees(age * DegreesPerSecond);
        canvas.Scale(radius);
        canvas.ClipPath(Shape, antialias: true);
        // Brings back the unturned matrix. The clip stays as it was set, until Restore lifts it.
        canvas.SetMatrix(matrix);
        var circle = SKRect.Create(size.X / 2 - radius, size.Y / 2 - radius, 2 * radius, 2 * radius);
        Stage!.Picture.Kept.Draw(canvas, Light, circle, SKColors.White);
        canvas.Restore();
    }

    private static SKPath CreateShape()
    {
        using var shape = new SKPathBuilder();
        for (var i = 0; i < Count; i++)
        {
            shape.MoveTo(0, 0);
            // With 12 rays each starts 30 degrees after the last and spans 15, so the gaps are as
            // wide as the rays. A line joins the centre to the start of the arc.
            shape.ArcTo(new SKRect(-1, -1, 1, 1), i * 360f / Count, 180f / Count, false);
            shape.Close();
        }
        return shape.Detach();
    }

    private sealed record Glow : IPaintable
    {
        private static readonly SKColor Color = new(0x80FFE08A);

        public void Draw(SKCanvas canvas, SKRect target)
        {
            using var fading = SKShader.CreateRadialGradient(new SKPoint(target.MidX, target.MidY), target.Width / 2,
                [Color, Color.WithAlpha(0)], null, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = fading };
            canvas.DrawRect(target, paint);
        }
    }
}
