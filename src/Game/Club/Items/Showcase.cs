/*
 * Draws a panel of felt with a glow on it, as a ground for the children that are added. Draw lets
 * the panel paint itself first, then has the stage's picture store paint the Lamp over it at the
 * panel's size.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Items;

/// <summary>Green felt in the light of a lamp, for whatever is to be admired.</summary>
internal class Showcase : Panel
{
    public static readonly Fill Felt = new(0xFF1E6B4F, 0xFF0C3A2B);

    /// <summary>
    /// Holds no state and takes its size from the target, so one serves every showcase.
    /// </summary>
    private static readonly Lamp Light = new();

    public Showcase()
    {
        Look = new PanelLook { Fill = Felt, Radius = 20, BorderColor = 0x50000000, BorderWidth = 3 };
        ClipsChildren = true;
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        Stage!.Picture.Kept.Draw(canvas, Light, new SKRect(0, 0, size.X, size.Y), SKColors.White);
    }

    private sealed record Lamp : IPaintable
    {
        private static readonly SKColor Color = 0x5CFFF6C8;

        public void Draw(SKCanvas canvas, SKRect target)
        {
            // For a target of 720 by 420 the centre is at (360, 168) and the radius 432, beyond
            // which nothing is lit.
            using var fading = SKShader.CreateRadialGradient(new SKPoint(target.MidX, target.Top + target.Height * 0.4f),
                Math.Max(target.Width, target.Height) * 0.6f, [Color, Color.WithAlpha(0)], null, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = fading, IsDither = true };
            // The radius must equal that of the panel's Look, or light would spill over the
            // corners.
            using var shape = new SKRoundRect(target, 20);
            canvas.DrawRoundRect(shape, paint);
        }
    }
}
