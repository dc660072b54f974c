using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using SkiaSharp;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>Floodlights in the upper corners, which can be turned on when something big is about to happen.</summary>
internal sealed class LightOnStadium : Element
{
    private const int Lamps = 3;
    private const float BetweenLamps = 0.35f;
    private const float WarmUpSeconds = 0.3f;

    private static readonly Beams Picture = new();

    private float strength;

    /// <summary>While lamps go on one after the other, each has its own strength.</summary>
    private float[]? flickering;

    public LightOnStadium() => (Place, IgnoresPointer) = (Place.Fill, true);

    /// <summary>Whoever stands below is still a shadow.</summary>
    public bool IsWarmingUp => flickering is [_, < 0.5f, ..];

    public void TurnOn(float seconds) => Fade(1, seconds);

    public void TurnOff(float seconds) => Fade(0, seconds);

    /// <summary>One lamp after the other, and none at its first try.</summary>
    public void Flicker()
    {
        var seconds = Lamps * BetweenLamps + WarmUpSeconds;
        flickering = new float[Lamps];
        Animate(seconds, progress =>
        {
            for (var lamp = 0; lamp < Lamps; lamp++) flickering[lamp] = StrengthAfter(progress * seconds - lamp * BetweenLamps);
            Redraw();
        }, EaseType.linear, end: () => (strength, flickering) = (1, null), property: nameof(strength));
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (flickering is not null) Beams.Draw(canvas, new SKRect(0, 0, size.X, size.Y), flickering);
        else if (strength > 0)
            Stage!.Picture.Kept.Draw(canvas, Picture, new SKRect(0, 0, size.X, size.Y), SKColors.White.WithAlpha((byte)(255 * strength)));
    }

    private static float StrengthAfter(float seconds) => seconds switch
    {
        < 0 => 0,
        < WarmUpSeconds => (int)(seconds * 20) % 2 == 0 ? 0.8f : 0.1f,
        _ => 1,
    };

    private void Fade(float to, float seconds)
    {
        var from = strength;
        flickering = null;
        Animate(seconds, progress =>
        {
            strength = float.Lerp(from, to, progress);
            Redraw();
        }, EaseType.easeInOutSine, property: nameof(strength));
    }

    private sealed record Beams : IPaintable
    {
        public void Draw(SKCanvas canvas, SKRect target) => Draw(canvas, target, [1, 1, 1]);

        /// <param name="strengths">Of each side's lamps, from outside in.</param>
        public static void Draw(SKCanvas canvas, SKRect target, float[] strengths)
        {
            foreach (var (lamp, strength) in strengths.Index())
            {
                if (strength <= 0) continue;
                DrawBeam(canvas, target, isLeft: true, lamp, strength);
                DrawBeam(canvas, target, isLeft: false, lamp, strength);
            }
        }

        private static void DrawBeam(SKCanvas canvas, SKRect target, bool isLeft, int lamp, float strength)
        {
            var side = isLeft ? 1 : -1;
            var corner = new SKPoint((isLeft ? target.Left : target.Right) + side * (30 + 90 * lamp), target.Top - 20);
            var foot = new SKPoint(corner.X + side * target.Width * (0.3f + 0.16f * lamp), target.Bottom);
            using var shape = new SKPathBuilder();
            shape.MoveTo(corner.X - 16, corner.Y);
            shape.LineTo(corner.X + 16, corner.Y);
            shape.LineTo(foot.X + 170, foot.Y);
            shape.LineTo(foot.X - 170, foot.Y);
            shape.Close();
            using var beam = shape.Detach();
            using var light = SKShader.CreateLinearGradient(corner, foot, [0x66FFF6D0, 0x22FFF6D0, 0x00FFF6D0], [0, 0.4f, 0.95f], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = light, Color = SKColors.White.WithAlpha((byte)(255 * strength)) };
            canvas.DrawPath(beam, paint);
            using var glow = SKShader.CreateRadialGradient(corner, 120, [0xCCFFFBE8, 0x00FFFBE8], SKShaderTileMode.Clamp);
            paint.Shader = glow;
            canvas.DrawCircle(corner, 120, paint);
        }
    }
}
