/*
 * Draws a wavy seal, a round field and a gloss in a square of 256 units, then the family's own
 * sprite in the middle, all scaled to the target. The paths are made once and shared by all
 * stickers. Two stickers are equal when their family and metal are.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Model.Rewards;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>A sticker: the picture of its family on a seal, whose metal tells how hard the achievement is.</summary>
internal sealed class StickerSprite(AchievementType family, StickerMetal metal) : Sprite
{
    private const float Side = 256;
    private const float IconSide = 150;
    private const int Waves = 14;

    private static readonly SKPath Seal = MakeSeal();
    private static readonly SKPath Field = SKPath.ParseSvgPathData("M128 36 A92 92 0 1 1 127.9 36Z");
    private static readonly SKPath Gloss = SKPath.ParseSvgPathData("M40 116 A90 90 0 0 1 216 116 Q128 78 40 116Z");
    private static readonly SKRect Middle = SKRect.Create((Side - IconSide) / 2, (Side - IconSide) / 2, IconSide, IconSide);

    private readonly (AchievementType, StickerMetal) subject = (family, metal);

    public override Vector2 NaturalSize => new(Side);

    public override void Draw(SKCanvas canvas, SKRect target)
    {
        canvas.Save();
        canvas.Translate(target.Left, target.Top);
        canvas.Scale(target.Width / Side, target.Height / Side);
        using (var brush = new ArtBrush(canvas))
        {
            // From the widest to the narrowest: the shadow shows only beyond the white rim, and
            // the rim only beyond the seal.
            brush.Grown(Seal, (SKColor)0x50203028, 22);
            brush.Grown(Seal, (SKColor)0xFFFFFFFF, 17);
            brush.Fill(Seal, metal.Edge);
            brush.Fill(Field, metal.Field);
            brush.Line(Field, (SKColor)0x40000000, 3);
            brush.Fill(Gloss, new Fill(0x50FFFFFF, 0x10FFFFFF));
        }
        // Must come before Restore, as Middle counts in the same units: (256 - 150) / 2 = 53, so
        // it spans 53 to 203.
        Engine.Stage.Current.Services.Sprites[$"sticker_{family}".ToLowerInvariant()].Draw(canvas, Middle);
        canvas.Restore();
    }

    public override bool Equals(object? other) => other is StickerSprite sprite && sprite.subject == subject;

    public override int GetHashCode() => subject.GetHashCode();

    private static SKPath MakeSeal()
    {
        using var outline = new SKPathBuilder();
        for (var degree = 0; degree < 360; degree += 2)
        {
            var (sin, cos) = MathF.SinCos(degree * MathF.PI / 180);
            // Swings between 104 and 116. Waves must stay a whole number, or the curve would not
            // meet its start after 360 degrees.
            var radius = 110 + 6 * MathF.Cos(Waves * degree * MathF.PI / 180);
            if (degree == 0) outline.MoveTo(128 + radius * cos, 128 + radius * sin);
            else outline.LineTo(128 + radius * cos, 128 + radius * sin);
        }
        outline.Close();
        return outline.Detach();
    }
}
