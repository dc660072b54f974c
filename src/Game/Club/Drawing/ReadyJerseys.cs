/*
 * Maps each id to a JerseyDesign that is built once, under the same ids as the table of emblems.
 * JerseySprite draws the Body layers in the order of their list, clipped to the trunk, and the
 * Sleeves likewise on both sides. Prints are path data, written out in full or put together by
 * Repeat, Hoop, Rays and the three methods at the end, and Layer parses the text when it draws.
 */
using Quendrix.Engine.Drawing;
using SkiaSharp;
using static Quendrix.Game.Club.Drawing.Outlines;

namespace Quendrix.Game.Club.Drawing;

/// <summary>The looks of ready-made jerseys by id. Their prints and runs of colour can't be had on custom ones.</summary>
internal static class ReadyJerseys
{
    private static readonly SKColor White = 0xFFFFFFFF;
    private static readonly SKColor Coal = 0xFF353535;
    private static readonly SKColor Navy = 0xFF1D3263;
    private static readonly SKColor Sky = 0xFF4FB3E8;
    private static readonly SKColor Green = 0xFF2E7D4F;
    /// <summary>
    /// Alpha 0x38 is 22 percent, and the 0x70 of the next colour 44, so the cloth shows through
    /// such prints. Like the other colours, both must stand above All, which reads them while it is
    /// built.
    /// </summary>
    private static readonly SKColor Wool = 0x38806A40;
    private static readonly SKColor Petals = 0x70FFF8D8;

    private static readonly Fill Gold = new(0xFFFFE08A, 0xFFC98A1B);

    /// <summary>
    /// A layer covers those before it: in Saffron the rays come first, then the sun, then the band
    /// at the hem. Without a SleeveCloth the sleeves take the body's cloth, and no entry sets
    /// RightSleeveCloth, so both sleeves match. A trim written as a number needs its cast to
    /// SKColor, since C# doesn't chain two user-defined conversions to get from a number to a Fill.
    /// Open lines such as the cables need a LineWidth, or Draw would fill them as areas.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, JerseyDesign> All = new Dictionary<string, JerseyDesign>
    {
        // Sunday Whites: a cable-knit sweater
        ["R1"] = new(JerseyCut.VNeck, new Fill(0xFFFFFDF4, 0xFFEFE8D2), Green)
        {
            Body =
            [
                new Layer(Repeat(5, static i => Cable(80 + 24 * i)), Wool) { LineWidth = 3 },
                new Layer("M88 14 L128 96 L168 14", 0xFFC8342F) { LineWidth = 5 },
                new Layer(Hoop(212, 8), Green),
            ],
            Sleeves = [new Layer("M50 40 L22 120 M62 46 L38 126", Wool) { LineWidth = 3 }],
        },
        // Harbour: a sailor's stripes, and an anchor at the heart
        ["R2"] = new(JerseyCut.RoundNeck, new Fill(0xFF3576C8, 0xFF1F56A0), White)
        {
            Body =
            [
                new Layer(Repeat(6, static i => Hoop(92 + 24 * i, 7)), 0x90FFFFFF),
                Layer.Symbol("anchor", White, 162, 74, 30),
            ],
        },
        // Brick Lane
        ["R3"] = new(JerseyCut.WithCollar, new Fill(0xFFD2402F, 0xFF9E2420), Coal)
        {
            Body = [new Layer(Repeat(15, Bricks), 0x60400A0A) { LineWidth = 2.4f }],
            SleeveCloth = new Fill(0xFF9E3023, 0xFF761B18),
        },
        // Meadow
        ["R4"] = new(JerseyCut.RoundNeck, new Fill(0xFFA6D15A, 0xFF5E9A34), (SKColor)0xFFF7E08C)
        {
            Body =
            [
                new Layer("M50 190 Q90 164 128 186 T206 178 V256 H50Z", 0x6036701E),
                Layer.Symbol("shamrock", Petals, 86, 82, 30),
                Layer.Symbol("cotton", Petals, 172, 88, 28),
                Layer.Symbol("shamrock", Petals, 92, 208, 34),
                Layer.Symbol("cotton", Petals, 130, 214, 26),
                Layer.Symbol("shamrock", Petals, 168, 206, 32),
            ],
        },
        // Midnight Hoops: they grow towards the hem
        ["P1"] = new(JerseyCut.StandUpCollar, new Fill(0xFF101C44, 0xFF1D3263), Sky)
        {
            Body = [new Layer(Repeat(7, static i => Hoop(66 + 24 * i, 3 + 2 * i)), new Fill(0xFF4FB3E8, 0xFF7C6CFF, 0))],
            Sleeves = [new Layer("M24 66 L76 96 L72 104 L20 74Z M14 86 L66 116 L62 124 L10 94Z", Sky)],
        },
        // Saffron: the sun rises behind the number
        ["P2"] = new(JerseyCut.WithCollar, new Fill(0xFFFF9A3C, 0xFFD8571E), Navy)
        {
            Body =
            [
                new Layer(Rays(14), new Fill(0x50FFE27A, 0x28FFE27A)),
                new Layer("M128 90 a58 58 0 1 1 -.1 0Z", new Fill(0xFFFFD25E, 0xFFF58A2A)),
                new Layer(Hoop(206, 50), new Fill(0xFF27407F, 0xFF1D3263)),
            ],
        },
        // Lagoon
        ["P3"] = new(JerseyCut.RoundNeck, new Fill(0xFF3CC9C0, 0xFF12757F), White)
        {
            Body =
            [
                new Layer(Wave(150), 0x60FFFFFF),
                new Layer(Wave(172), new Fill(0xFF7FE3DC, 0xFF2AA6A1)),
                new Layer(Wave(192), new Fill(0xFF1B8F9A, 0xFF0D5A74)),
                new Layer(Wave(212), new Fill(0xFF0D5A74, 0xFF083C58)),
            ],
        },
        // Orchid
        ["P4"] = new(JerseyCut.VNeck, new Fill(0xFF8A5CC8, 0xFF4A2A80), Gold)
        {
            Body =
            [
                Layer.Symbol("lotus", new Fill(0x90FFD98A, 0x30FFB0E0), 128, 186, 130),
                new Layer("M60 34 Q92 120 70 240 M196 34 Q164 120 186 240", Gold) { LineWidth = 4 },
            ],
        },
        // Thunderhead
        ["P5"] = new(JerseyCut.StandUpCollar, new Fill(0xFF23262B, 0xFF4A4F58), (SKColor)0xFFF2B632)
        {
            Body =
            [
                Layer.Symbol("storm", new Fill(0x28FFFFFF, 0x28FFFFFF), 128, 100, 150),
                new Layer("M178 20 L112 120 L146 120 L84 250 L196 104 L158 104 L204 20Z", new Fill(0xFFFFF3A0, 0xFFF2A01E)),
            ],
            SleeveCloth = new Fill(0xFF16181C, 0xFF2A2D33),
        },
        // Aurora
        ["P6"] = new(JerseyCut.RoundNeck, new Fill(0xFF1B1440, 0xFF3A1B60), new Fill(0xFFFF7AD0, 0xFF35E0C8, 0))
        {
            Body =
            [
                new Layer("M40 130 Q90 40 140 100 T230 60 V120 Q190 130 150 150 T40 200Z", new Fill(0xE0FF6AC8, 0xC02AE0C0, 0)),
                new Layer("M40 190 Q100 110 150 160 T230 120 v40 Q180 180 140 200 T40 236Z", new Fill(0xC035E0C8, 0xC08A6CFF, 0)),
                Layer.Symbol("sparkles", new Fill(0xA0FFFFFF, 0x80FFFFFF), 128, 70, 100),
            ],
            SleeveCloth = new Fill(0xFFC2549D, 0xFF2AA6A1),
        },
        // City Colours: the skyline at the hem
        ["F1"] = new(JerseyCut.WithCollar, new Fill(0xFFE04A40, 0xFFB3241F), White)
        {
            Body =
            [
                new Layer("M50 216 h22 v-10 h12 v6 h8 v-14 h7 v-8 h5 v8 h7 v18 h9 v-10 h14 v12 h8 v-22 h12 v16 h9 v-8 h12 v14 " +
                    "h20 V256 H50Z", White),
                new Layer(Hoop(62, 8), White),
            ],
        },
        // Champions
        ["F2"] = new(JerseyCut.StandUpCollar, new Fill(0xFFFFDE7A, 0xFFD5961C), Coal)
        {
            Body =
            [
                Layer.Symbol("laurels", new Fill(0xB0FFF7D0, 0x909A6410), 128, 150, 150),
                Layer.Symbol("crown", Coal, 128, 84, 34),
                new Layer("M60 34 L66 34 L78 256 H64Z M190 34 L196 34 L192 256 H178Z", Coal),
            ],
            SleeveCloth = new Fill(0xFF4A4A4A, 0xFF262626),
        },
        // World Hundred
        ["F100"] = new(JerseyCut.StandUpCollar, new Fill(0xFF2B4A8C, 0xFF12224A), (SKColor)0xFFF2B632)
        {
            Body =
            [
                Layer.Symbol("laurels", new Fill(0xB0FFE38A, 0x90C98A1A), 128, 150, 150),
                Layer.Symbol("star", new Fill(0xFFFFF3B8, 0xFFE39B1B), 128, 148, 60),
            ],
            SleeveCloth = new Fill(0xFFF5C84C, 0xFFC98A1A),
        },
    };

    /// <summary>
    /// Four arcs, each 44 wide, lead from x = 40 to 216. The control point 18 above lifts the first
    /// by 9, and each t mirrors it, so that crests and troughs alternate. The shape then closes
    /// along y = 256 and covers everything under its line. Lagoon therefore lists its waves from
    /// the top down: drawn last, the opaque one at 172 would hide those at 192 and 212.
    /// </summary>
    private static string Wave(int y) => $"M40 {y} q22 -18 44 0 t44 0 t44 0 t44 0 V256 H40Z";

    /// <summary>
    /// A strand in ten steps of 24, from y = 20 to 260. Even steps bulge 6 to the right and odd
    /// ones 6 to the left, half of the control point's 12. For x = 80 it swings between 69 and 81.
    /// </summary>
    private static string Cable(int x) =>
        $"M{x - 5} 20" + Repeat(10, static i => i % 2 == 0 ? "q12 12 0 24" : "q-12 12 0 24");

    /// <summary>
    /// Only whole numbers go into this text. A fraction would get a decimal comma in some cultures
    /// and spoil the path, so it would need FormattableString.Invariant, as in JerseyPatterns.
    /// </summary>
    private static string Bricks(int row)
    {
        var y = 18 + 15 * row;
        // Odd rows shift their upright joints by 16, half of a brick's 32: row 0 has them at 52,
        // 84 and so on to 212, row 1 at 68 to 228.
        return $"M40 {y} H216" + Repeat(6, i => $"M{52 + 32 * i + row % 2 * 16} {y} v15");
    }
}
