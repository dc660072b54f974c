/*
 * Draws a name in white on a dark rounded plate. The width is measured once, when the record is
 * made, with the same font that later draws the text, so the stage must already have its fonts by
 * then.
 */
using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>A name on the grass, as large as other texts whatever the field's size.</summary>
internal sealed record NamePicture(string Text) : IPaintable
{
    private const float Height = 28;
    private const float Padding = 10;

    private static readonly SKColor Ground = 0xB304120E;

    public Vector2 Size { get; } = new(Measure(Text) + 2 * Padding, Height);

    public void Draw(SKCanvas canvas, SKRect target)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Ground };
        canvas.DrawRoundRect(target, Height / 2, Height / 2, paint);
        using var font = Font();
        paint.Color = Ink.White;
        // The text is placed by its baseline, so that lies half a capital's height below the
        // middle to centre the capitals.
        canvas.DrawText(Text, target.MidX, target.MidY + font.Metrics.CapHeight / 2, SKTextAlign.Center, font, paint);
    }

    private static float Measure(string text)
    {
        using var font = Font();
        return font.MeasureText(text);
    }

    private static SKFont Font() =>
        new(Stage.Current.Services.Fonts.Face(FontWeight.Medium), Lettering.Smallest) { Hinting = SKFontHinting.None };
}
