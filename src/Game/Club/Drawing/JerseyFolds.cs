using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>Light and shade on cloth that hangs from a pair of shoulders.</summary>
internal static class JerseyFolds
{
    private sealed record Fold(string Outline, SKColor Color, float Blur)
    {
        public SKPath Area { get; } = SKPath.ParseSvgPathData(Outline);
    }

    private static readonly Fold[] OnSleeve =
    [
        new("M70 40 L60 44 Q54 74 60 104 L48 132 L70 130Z", 0x48000000, 6),
        new("M44 132 L62 100 L52 84 L34 128Z", 0x38000000, 4),
        new("M40 56 Q24 80 12 110 L20 112 Q34 84 52 52Z", 0x50FFFFFF, 5),
    ];

    /// <summary>From both armpits and at the hem; mirrored.</summary>
    private static readonly Fold[] OnBothSides =
    [
        new("M60 98 Q84 108 108 104 Q84 118 62 112Z", 0x48000000, 3.5f),
        new("M60 110 Q76 136 98 146 Q72 146 60 130Z", 0x38000000, 4),
        new("M58 236 Q72 196 96 176 Q84 206 76 240Z", 0x30000000, 5),
    ];

    private static readonly Fold[] InTheMiddle =
    [
        new("M112 244 Q116 214 132 192 Q126 220 126 244Z", 0x2C000000, 4),
        new("M92 240 Q96 210 108 192 Q106 216 104 240Z", 0x30FFFFFF, 4),
        new("M150 240 Q146 214 152 194 Q160 216 162 240Z", 0x30FFFFFF, 4),
        new("M92 18 Q128 74 164 18 L170 30 Q128 92 86 30Z", 0x30000000, 4),
    ];

    private static readonly SKPath LeftSide = SKPath.ParseSvgPathData("M62 0 H90 V256 H62Z");
    private static readonly SKPath RightSide = SKPath.ParseSvgPathData("M160 0 H194 V256 H160Z");
    private static readonly SKPath Hem = SKPath.ParseSvgPathData("M58 223 Q128 237 198 223");

    public static void DrawOnSleeve(ArtBrush brush) => Draw(brush, OnSleeve);

    public static void DrawOnTrunk(ArtBrush brush)
    {
        brush.Fill(LeftSide, new Fill(0x44000000, 0x00000000, 0));
        brush.Fill(RightSide, new Fill(0x00000000, 0x55000000, 0));
        foreach (var mirrored in (bool[])[false, true]) brush.Mirrored(mirrored, () => Draw(brush, OnBothSides));
        Draw(brush, InTheMiddle);
        brush.Line(Hem, (SKColor)0x38000000, 1.6f);
    }

    private static void Draw(ArtBrush brush, Fold[] folds)
    {
        foreach (var fold in folds) brush.Glow(fold.Area, fold.Color, fold.Blur);
    }
}
