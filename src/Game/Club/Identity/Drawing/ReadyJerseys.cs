using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Identity.Drawing;

/// <summary>The looks of ready-made jerseys by id. Their prints and runs of colour can't be had on custom ones.</summary>
internal static class ReadyJerseys
{
    private static readonly JerseyCut Collar = JerseyCut.All["collar"];
    private static readonly JerseyCut VNeck = JerseyCut.All["v-neck"];
    private static readonly JerseyCut StandUp = JerseyCut.All["stand-up collar"];

    private static readonly Fill Gold = new(0xFFFFE08A, 0xFFC98A1B);

    public static readonly IReadOnlyDictionary<string, JerseyDesign> All = new Dictionary<string, JerseyDesign>
    {
        // Sunday Whites: a cable-knit sweater
        ["R1"] = new(VNeck, new Fill(0xFFFFFDF4, 0xFFEFE8D2), (SKColor)0xFF2E7D4F)
        {
            Body =
            [
                new Layer(Repeat(5, i => Cable(80 + 24 * i)), (SKColor)0x38806A40) { LineWidth = 3 },
                new Layer("M88 14 L128 96 L168 14", (SKColor)0xFFC8342F) { LineWidth = 5 },
                new Layer("M50 214 Q128 228 206 214 V222 Q128 236 50 222Z", (SKColor)0xFF2E7D4F),
            ],
            Sleeves = [new Layer("M50 40 L22 120 M62 46 L38 126", (SKColor)0x38806A40) { LineWidth = 3 }],
        },
        // Harbour: a sailor's stripes, and an anchor at the heart
        ["R2"] = new(JerseyCut.RoundNeck, new Fill(0xFF3576C8, 0xFF1F56A0), (SKColor)0xFFFFFFFF)
        {
            Body =
            [
                new Layer(Repeat(6, i => $"M40 {92 + 24 * i} Q128 {110 + 24 * i} 216 {92 + 24 * i} v7 Q128 {117 + 24 * i} 40 {99 + 24 * i}Z"), (SKColor)0x90FFFFFF),
                Layer.Symbol("anchor", (SKColor)0xFFFFFFFF, 162, 74, 30),
            ],
        },
        // Brick Lane
        ["R3"] = new(Collar, new Fill(0xFFD2402F, 0xFF9E2420), (SKColor)0xFF353535)
        {
            Body = [new Layer(Repeat(15, Bricks), (SKColor)0x60400A0A) { LineWidth = 2.4f }],
            Sleeves = [new Layer("M0 0 H256 V256 H0Z", (SKColor)0x40000000)],
        },
        // Meadow
        ["R4"] = new(JerseyCut.RoundNeck, new Fill(0xFFA6D15A, 0xFF5E9A34), (SKColor)0xFFF7E08C)
        {
            Body =
            [
                new Layer("M50 190 Q90 164 128 186 T206 178 V256 H50Z", (SKColor)0x6036701E),
                Layer.Symbol("shamrock", (SKColor)0x70F7F3B0, 86, 82, 30), Layer.Symbol("cotton", (SKColor)0x70FFFFFF, 172, 88, 28),
                Layer.Symbol("shamrock", (SKColor)0x70F7F3B0, 92, 208, 34), Layer.Symbol("cotton", (SKColor)0x70FFFFFF, 130, 214, 26),
                Layer.Symbol("shamrock", (SKColor)0x70F7F3B0, 168, 206, 32),
            ],
        },
        // Midnight Hoops: they grow brighter towards the hem
        ["P1"] = new(StandUp, new Fill(0xFF101C44, 0xFF1D3263), (SKColor)0xFF4FB3E8)
        {
            Body = [.. Enumerable.Range(0, 7).Select(i => new Layer(Hoop(66 + 24 * i, 3 + 2 * i), new Fill(0xFF4FB3E8, 0xFF7C6CFF, 0)))],
            Sleeves = [new Layer("M24 66 L76 96 L72 104 L20 74Z M14 86 L66 116 L62 124 L10 94Z", (SKColor)0xFF4FB3E8)],
        },
        // Saffron: the sun rises behind the number
        ["P2"] = new(Collar, new Fill(0xFFFF9A3C, 0xFFD8571E), (SKColor)0xFF1D3263)
        {
            Body =
            [
                new Layer(Repeat(14, i => EmblemPatterns.Ray(i, 14)), new Fill(0x50FFE27A, 0x28FFE27A)),
                new Layer("M128 90 a58 58 0 1 1 -.1 0Z", new Fill(0xFFFFD25E, 0xFFF58A2A)),
                new Layer("M50 206 Q128 220 206 206 V256 H50Z", new Fill(0xFF27407F, 0xFF1D3263)),
            ],
        },
        // Lagoon
        ["P3"] = new(JerseyCut.RoundNeck, new Fill(0xFF3CC9C0, 0xFF12757F), (SKColor)0xFFFFFFFF)
        {
            Body =
            [
                new Layer(Wave(150), (SKColor)0x60FFFFFF), new Layer(Wave(172), new Fill(0xFF7FE3DC, 0xFF2AA6A1)),
                new Layer(Wave(192), new Fill(0xFF1B8F9A, 0xFF0D5A74)), new Layer(Wave(212), new Fill(0xFF0D5A74, 0xFF083C58)),
            ],
        },
        // Orchid
        ["P4"] = new(VNeck, new Fill(0xFF8A5CC8, 0xFF4A2A80), Gold)
        {
            Body =
            [
                Layer.Symbol("lotus", new Fill(0x90FFD98A, 0x30FFB0E0), 128, 186, 130),
                new Layer("M60 34 Q92 120 70 240 M196 34 Q164 120 186 240", Gold) { LineWidth = 4 },
            ],
        },
        // Thunderhead
        ["P5"] = new(StandUp, new Fill(0xFF23262B, 0xFF4A4F58), (SKColor)0xFFF2B632)
        {
            Body =
            [
                Layer.Symbol("storm", (SKColor)0x28FFFFFF, 128, 100, 150),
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
                new Layer("M40 190 Q100 110 150 160 T230 120 V160 Q180 180 140 200 T40 236Z", new Fill(0xC035E0C8, 0xC08A6CFF, 0)),
                Layer.Symbol("sparkles", (SKColor)0x90FFFFFF, 128, 70, 100),
            ],
            SleeveCloth = new Fill(0xFFC2549D, 0xFF2AA6A1),
        },
        // City Colours: the skyline at the hem
        ["F1"] = new(Collar, new Fill(0xFFE04A40, 0xFFB3241F), (SKColor)0xFFFFFFFF)
        {
            Body =
            [
                new Layer(
                    "M50 216 h22 v-10 h12 v6 h8 v-14 h7 v-8 h5 v8 h7 v18 h9 v-10 h14 v12 h8 v-22 h12 v16 h9 v-8 h12 v14 h20 V256 H50Z", (SKColor)0xFFFFFFFF),
                new Layer("M40 62 Q128 80 216 62 v8 Q128 88 40 70Z", (SKColor)0xFFFFFFFF),
            ],
        },
        // Champions
        ["F2"] = new(StandUp, new Fill(0xFFFFDE7A, 0xFFD5961C), (SKColor)0xFF353535)
        {
            Body =
            [
                Layer.Symbol("laurels", new Fill(0xB0FFF7D0, 0x909A6410), 128, 150, 150),
                Layer.Symbol("crown", (SKColor)0xFF353535, 128, 84, 34),
                new Layer("M60 34 L66 34 L78 256 H64Z M190 34 L196 34 L192 256 H178Z", (SKColor)0xFF353535),
            ],
            SleeveCloth = new Fill(0xFF4A4A4A, 0xFF262626),
        },
    };

    private static string Hoop(int y, int height) => $"M40 {y} Q128 {y + 18} 216 {y} v{height} Q128 {y + 18 + height} 40 {y + height}Z";

    private static string Wave(int y) => $"M40 {y} q22 -18 44 0 t44 0 t44 0 t44 0 V256 H40Z";

    private static string Cable(int x) => $"M{x - 5} 20" + Repeat(10, static i => i % 2 == 0 ? "q12 12 0 24" : "q-12 12 0 24");

    private static string Bricks(int row)
    {
        var y = 18 + 15 * row;
        return $"M40 {y} H216" + Repeat(6, i => $"M{52 + 32 * i + row % 2 * 16} {y} v15");
    }

    private static string Repeat(int count, Func<int, string> outline) => string.Concat(Enumerable.Range(0, count).Select(outline));
}
