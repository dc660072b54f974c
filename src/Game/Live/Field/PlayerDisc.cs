using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>The picture of a player, with room for his shadow around it.</summary>
internal sealed record PlayerDisc(int Number, SKColor Color, bool IsStriker = false) : IPaintable
{
    /// <summary>Half the picture for a disc with a radius of 1.</summary>
    public const float Reach = 1.5f;

    /// <summary>Discs darker than this have a white number and edge.</summary>
    private const float threshold = 0.53f;

    private SKColor NumberColor =>
        (0.299f * Color.Red + 0.587f * Color.Green + 0.114f * Color.Blue) / 255 < threshold ? Ink.White : Ink.Dark;

    public void Draw(SKCanvas canvas, SKRect target)
    {
        canvas.Save();
        canvas.Translate(target.MidX, target.MidY);
        canvas.Scale(target.Width / 2 / Reach);
        using (var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 0.14f))
        using (var shadow = new SKPaint { Color = 0x80000000, MaskFilter = blur }) canvas.DrawCircle(0, 0.2f, 0.95f, shadow);
        using var paint = new SKPaint { IsAntialias = true };
        // The edge keeps the ring apart from yellow shirts.
        if (IsStriker) Circle(Ink.Gold, 1.22f);
        Circle(NumberColor, 1);
        Circle(Color, 0.88f);
        DrawNumber(canvas, paint);
        canvas.Restore();

        void Circle(SKColor color, float radius)
        {
            paint.Color = color;
            canvas.DrawCircle(0, 0, radius, paint);
        }
    }

    private void DrawNumber(SKCanvas canvas, SKPaint paint)
    {
        using var font = new SKFont(Stage.Current.Services.Fonts.Face(FontWeight.Bold), 0.92f) { Hinting = SKFontHinting.None };
        paint.Color = NumberColor;
        canvas.DrawText($"{Number}", 0, 0.33f, SKTextAlign.Center, font, paint);
    }
}
