/*
 * Paints a jersey from the cloth, layers, cut and trim of a JerseyDesign. Paint works from back to
 * front: outlines, sleeves, trunk, collar, number. The sleeve is defined for one side only and
 * mirrored for the other, prints included. Sleeves and trunk clip what is drawn on them, so
 * patterns and cuffs may run past the cloth's edge.
 */
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Text;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>Draws a jersey as it hangs, with the folds of its cloth and a number on its chest.</summary>
internal sealed class JerseySprite(object subject, JerseyDesign design, int? number) : BoxSprite(subject)
{
    private static readonly SKPath Trunk = SKPath.ParseSvgPathData(
        "M97 20 C88 27 78 31 68 35 C66 56 64 78 66 102 C69 146 67 192 64 231 Q128 244 192 231 C189 192 187 146 190 102 " +
        "C192 78 190 56 188 35 C178 31 168 27 159 20 Q128 32 97 20Z");

    private static readonly SKPath Sleeve = SKPath.ParseSvgPathData(
        "M68 35 C50 41 41 49 35 61 L8 112 Q24 128 47 132 L66 102 C64 78 66 56 68 35Z");

    private static readonly SKPath Cuff = SKPath.ParseSvgPathData("M0 94 L56 124 L44 146 L-10 120Z");

    private static readonly SKColor Seam = 0x40000000;
    private static readonly SKColor Light = 0xFFFFFFFF;
    private static readonly SKColor Dark = 0xFF1B2522;
    private static readonly SKColor Outline = 0x70182420;

    protected override void Paint(ArtBrush brush)
    {
        // Lines are centred on the outline, so the fills that follow cover their inner half, and
        // the sleeves hide the trunk's line where they meet it.
        foreach (var mirrored in (bool[])[false, true]) brush.Mirrored(mirrored, () => brush.Line(Sleeve, Outline, 5));
        brush.Line(Trunk, Outline, 5);
        brush.Mirrored(false, () => DrawSleeve(brush, design.SleeveCloth));
        // Without a cloth of its own the right sleeve takes the left one's; if that is null too,
        // DrawSleeve falls back on the body's.
        brush.Mirrored(true, () => DrawSleeve(brush, design.RightSleeveCloth ?? design.SleeveCloth));
        brush.Inside(Trunk, () => DrawTrunk(brush));
        DrawCollar(brush);
        if (number is not null) DrawNumber(brush, $"{number}");
    }

    private void DrawSleeve(ArtBrush brush, Fill? cloth) => brush.Inside(Sleeve, () =>
    {
        brush.Fill(cloth ?? design.Cloth);
        foreach (var layer in design.Sleeves) layer.Draw(brush);
        brush.Fill(Cuff, design.Trim);
        JerseyFolds.DrawOnSleeve(brush);
    });

    private void DrawTrunk(ArtBrush brush)
    {
        brush.Fill(design.Cloth);
        foreach (var layer in design.Body) layer.Draw(brush);
        JerseyFolds.DrawOnTrunk(brush);
    }

    private void DrawCollar(ArtBrush brush)
    {
        var cut = design.Cut;
        brush.Fill(cut.Opening, design.Cloth);
        brush.Fill(cut.Opening, new Fill(0xB0000000, 0x60000000));
        brush.Line(cut.Opening, Seam, 1.6f);
        brush.Fill(cut.Collar, design.Trim);
        brush.Line(cut.Collar, Seam, 1.6f);
    }

    private void DrawNumber(ArtBrush brush, string text)
    {
        using var font = new SKFont(Stage.Current.Services.Fonts.Face(FontWeight.Bold), 92);
        // Light has a lightness of 255 and Dark of about 34, so on a chest of 200 the gaps are 55
        // and 166, and Dark wins. A tie goes to Light. Chest needs at least one colour, as Min
        // throws on an empty array.
        var color = Shade.MoreLegible(Light, Dark, design.Chest);
        brush.Text(text, font, new SKPoint(128, 184), color, edge: (color == Light ? Dark : Light).WithAlpha(0xB0), edgeWidth: 6);
    }
}
