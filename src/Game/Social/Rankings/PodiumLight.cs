using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Game.Social.Rankings;

/// <summary>A spotlight from above for each step of the podium, the brightest one for the winner.</summary>
internal sealed class PodiumLight : Element
{
    private static readonly Beams Light = new();

    public PodiumLight()
    {
        (InFlow, Place, CatchesPointer) = (false, Place.Fill, false);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size) =>
        Stage!.Picture.Kept.Draw(canvas, Light, new SKRect(0, 0, size.X, size.Y), SKColors.White);

    private sealed record Beams : IPaintable
    {
        /// <summary>As shares of the width: half of a beam at its lamp and at its end.</summary>
        private const float Lamp = 0.025f;
        private const float End = 0.13f;

        private static readonly (float Middle, byte Brightness)[] Steps = [(0.2f, 40), (0.5f, 76), (0.8f, 40)];

        public void Draw(SKCanvas canvas, SKRect target)
        {
            foreach (var (middle, brightness) in Steps)
            {
                var (x, width) = (target.Left + middle * target.Width, target.Width);
                using var edges = new SKPathBuilder();
                edges.MoveTo(x - Lamp * width, target.Top);
                edges.LineTo(x + Lamp * width, target.Top);
                edges.LineTo(x + End * width, target.Bottom);
                edges.LineTo(x - End * width, target.Bottom);
                using var shape = edges.Detach();
                using var fading = SKShader.CreateLinearGradient(new SKPoint(0, target.Top), new SKPoint(0, target.Bottom),
                    [SKColors.White.WithAlpha(brightness), SKColors.White.WithAlpha(0)], null, SKShaderTileMode.Clamp);
                using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = fading };
                canvas.DrawPath(shape, paint);
            }
        }
    }
}
