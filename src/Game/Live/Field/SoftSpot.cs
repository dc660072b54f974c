using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>A round shadow without an edge.</summary>
internal sealed record SoftSpot(SKColor Color) : IPaintable
{
    public void Draw(SKCanvas canvas, SKRect target)
    {
        using var fading = SKShader.CreateRadialGradient(new SKPoint(target.MidX, target.MidY), target.Width / 2,
            [Color, Color, Color.WithAlpha(0)], [0, 0.35f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fading };
        canvas.DrawRect(target, paint);
    }
}
