using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using SkiaSharp;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>Floodlights in the upper corners, which can be turned on when something big is about to happen.</summary>
internal sealed class LightOnStadium : Element
{
    private static readonly Beams Picture = new();

    private float strength;

    public LightOnStadium() => (Place, IgnoresPointer) = (Place.Fill, true);

    public void TurnOn(float seconds) => Fade(1, seconds);

    public void TurnOff(float seconds) => Fade(0, seconds);

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (strength > 0)
            Stage!.Picture.Kept.Draw(canvas, Picture, new SKRect(0, 0, size.X, size.Y), SKColors.White.WithAlpha((byte)(255 * strength)));
    }

    private void Fade(float to, float seconds)
    {
        var from = strength;
        Animate(seconds, progress =>
        {
            strength = float.Lerp(from, to, progress);
            Redraw();
        }, EaseType.easeInOutSine, property: nameof(strength));
    }

    private sealed record Beams : IPaintable
    {
        public void Draw(SKCanvas canvas, SKRect target)
        {
            for (var lamp = 0; lamp < 3; lamp++)
            {
                DrawBeam(canvas, target, isLeft: true, lamp);
                DrawBeam(canvas, target, isLeft: false, lamp);
            }
        }

        private static void DrawBeam(SKCanvas canvas, SKRect target, bool isLeft, int lamp)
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
            using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = light };
            canvas.DrawPath(beam, paint);
            using var glow = SKShader.CreateRadialGradient(corner, 120, [0xCCFFFBE8, 0x00FFFBE8], SKShaderTileMode.Clamp);
            paint.Shader = glow;
            canvas.DrawCircle(corner, 120, paint);
        }
    }
}
