using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>The ground of every page: a mown field at night, lit from above.</summary>
public sealed class PageGround : Element
{
    private static readonly Field Ground = new();

    public PageGround() => Place = Place.Fill;

    /// <summary>A gradient over the whole screen costs more than all else on a page, so it is painted once for all pages.</summary>
    protected override void Draw(SKCanvas canvas, Vector2 size) =>
        Stage!.Picture.Kept.Draw(canvas, Ground, new SKRect(0, 0, size.X, size.Y), SKColors.White);

    private sealed record Field : IPaintable
    {
        private const float StripeWidth = 120;

        public void Draw(SKCanvas canvas, SKRect target)
        {
            using var light = SKShader.CreateRadialGradient(SKPoint.Empty, 1,
                [0xFF2F8F6A, 0xFF14503D, 0xFF0A2A22], [0, 0.45f, 1], SKShaderTileMode.Clamp,
                SKMatrix.CreateScaleTranslation(1200, 700, target.MidX, -target.Height / 10));
            using var paint = new SKPaint { Shader = light, IsDither = true };
            canvas.DrawRect(target, paint);

            using var stripe = new SKPaint { Color = 0x07FFFFFF };
            for (var x = 0f; x < target.Width; x += 2 * StripeWidth) canvas.DrawRect(x, 0, StripeWidth, target.Height, stripe);
        }
    }
}
