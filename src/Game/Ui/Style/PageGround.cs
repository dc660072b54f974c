using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>The ground of every page: a mown field at night, lit from above.</summary>
public sealed class PageGround : Element
{
    private const float StripeWidth = 120;

    private SKImage? kept;

    public PageGround() => Place = Place.Fill;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var pixels = new SKSizeI((int)Stage!.PixelSize.X, (int)Stage.PixelSize.Y);
        if (kept is null || kept.Width != pixels.Width || kept.Height != pixels.Height) Keep(pixels, size);
        canvas.DrawImage(kept, new SKRect(0, 0, size.X, size.Y), SKSamplingOptions.Default);
    }

    /// <summary>A gradient over the whole screen costs more than all else on a page, so it is painted once.</summary>
    private void Keep(SKSizeI pixels, Vector2 size)
    {
        kept?.Dispose();
        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height));
        surface.Canvas.Scale(pixels.Width / size.X, pixels.Height / size.Y);
        Paint(surface.Canvas, size);
        kept = surface.Snapshot();
    }

    private static void Paint(SKCanvas canvas, Vector2 size)
    {
        using var light = SKShader.CreateRadialGradient(SKPoint.Empty, 1,
            [0xFF2F8F6A, 0xFF14503D, 0xFF0A2A22], [0, 0.45f, 1], SKShaderTileMode.Clamp,
            SKMatrix.CreateScaleTranslation(1200, 700, size.X / 2, -size.Y / 10));
        using var paint = new SKPaint { Shader = light, IsDither = true };
        canvas.DrawRect(0, 0, size.X, size.Y, paint);

        using var stripe = new SKPaint { Color = 0x07FFFFFF };
        for (var x = 0f; x < size.X; x += 2 * StripeWidth) canvas.DrawRect(x, 0, StripeWidth, size.Y, stripe);
    }
}
