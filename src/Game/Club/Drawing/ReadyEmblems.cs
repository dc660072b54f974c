/*
 * Maps each id to an EmblemDesign that is built once and then shared. A design is put together
 * from a shape's name, a ground fill and lists of layers, whose sources are either path data or
 * names of symbols. Coordinates count in a square of 256 units with its middle at 128, 128. What
 * several designs share stands above the table, because static fields are set in the order of the
 * text.
 */
using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>The looks of ready-made emblems by id. Each has something that can't be put together from parts.</summary>
internal static class ReadyEmblems
{
    /// <summary>
    /// Each has its light colour first and the darker one second. The digits are alpha, red, green
    /// and blue; with only six of them the alpha would be 0 and nothing would show.
    /// </summary>
    private static readonly Fill Gold = new(0xFFFFE9A0, 0xFFC4841A);
    private static readonly Fill Silver = new(0xFFF6F9FB, 0xFF8795A3);
    private static readonly Fill Wood = new(0xFFE9C48C, 0xFF8E5B2C);
    private static readonly Fill Stone = new(0xFFE4E1D8, 0xFF8F8B80);

    /// <summary>
    /// Alpha 0xB0 is about 69 percent and 0xE6 about 90, so a little of the ground shows through
    /// these edges. Alpha is a switch as well: at 0, Layer.Draw leaves out both the edge and the
    /// relief. Declared below All, the two would still be 0 while the table is built, and the
    /// figures would lose their edges without an error.
    /// </summary>
    private static readonly SKColor Dark = 0xB0101820;
    private static readonly SKColor Light = 0xE6FFFFFF;

    /// <summary>
    /// The square reaches from 6 to 250, nearly the whole grid. The copy made by "with" keeps the
    /// Square that Symbol has set; without it Draw would read the word "laurels" as path data. P1,
    /// F2 and F100 share this layer, and each also sets a Scale below 1.
    /// </summary>
    private static readonly Layer Laurels =
        Layer.Symbol("laurels", Gold, 128, 128, 244) with { Edge = 0xFF5E3A08, EdgeWidth = 3 };

    /// <summary>
    /// Twelve wedges of 15 degrees with gaps of 15 between them, as each takes the middle half of
    /// its 30. The first is M128 126L157 -92L212 -77Z. Their reach of 220 goes beyond the grid's
    /// corners, which are at most about 182 away.
    /// </summary>
    private static readonly string Rays = Outlines.Rays(12);

    /// <summary>
    /// Layers in a list overlap, so their order counts: Sea Serpent has its serpent in Field, ahead
    /// of two waves that cross its lower part. Full circles are arcs that end 0.1 beside their
    /// start, because SVG leaves out an arc whose ends are the same point. A symbol's name must
    /// match a file, with underscores for blanks: "crossed bats" is read from crossed_bats.svg. An
    /// id given twice raises no error; the later entry replaces the earlier.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, EmblemDesign> All = new Dictionary<string, EmblemDesign>
    {
        // Village Green
        ["R1"] = new("arch", new Fill(0xFF6FC3EA, 0xFFFDF3C8))
        {
            Frame = Wood,
            Field =
            [
                new Layer("M186 52 a22 22 0 1 1 -.1 0Z", new Fill(0xFFFFF3A6, 0xFFFFC83D)),
                new Layer("M0 150 Q60 112 128 146 T256 132 V256 H0Z", new Fill(0xFF8CCB5A, 0xFF5FA63E)),
                new Layer("M0 196 Q90 150 256 190 V256 H0Z", new Fill(0xFF4B9A3C, 0xFF2C6E2B)),
                new Layer("M112 180 L150 180 L172 256 L92 256Z", new Fill(0xFFF0DDA8, 0xFFD9BE7A)),
            ],
            Figures = [Layer.Symbol("tree", new Fill(0xFF3E9145, 0xFF6B4423), 106, 122, 124) with { Edge = Dark }],
        },
        // Old Pavilion
        ["R2"] = new("roundel", new Fill(0xFF7C2434, 0xFF4A1020))
        {
            Frame = new Fill(0xFFFFF6DD, 0xFFE0CD9C),
            Field =
            [
                new Layer("M128 34 a94 94 0 1 1 -.1 0Z", Gold) { LineWidth = 4 },
                new Layer("M0 182 H256 V256 H0Z", new Fill(0xFF3F8A45, 0xFF245C2C)),
            ],
            Figures = [Layer.Symbol("pavilion", new Fill(0xFFFFF6DD, 0xFFE8CF94), 128, 122, 128) with { Edge = Dark }],
        },
        // Three Stumps
        ["R3"] = new("crest", new Fill(0xFFFFC24A, 0xFFC22F2B))
        {
            Field =
            [
                new Layer(Rays, new Fill(0x40FFF3B0, 0x10FFF3B0)),
                new Layer("M128 70 a56 56 0 1 1 -.1 0Z", new Fill(0xFFFFF0A8, 0xFFFF9A3C)),
                new Layer("M0 186 H256 V256 H0Z", new Fill(0xFF5A1A22, 0xFF2E0C14)),
            ],
            Figures =
            [
                Layer.Symbol("wicket", new Fill(0xFF6B2B1E, 0xFF2E1210), 128, 138, 134) with { Edge = Light },
                Layer.Symbol("ball", new Fill(0xFFE8463A, 0xFF9C1D1D), 186, 74, 50) with { Edge = Light },
            ],
        },
        // Tea Interval
        ["R4"] = new("rosette", new Fill(0xFFBFEBDD, 0xFF7CC9B4))
        {
            Frame = new Fill(0xFFFFFFFF, 0xFFF3D9E0),
            Field = [new Layer("M128 46 a82 82 0 1 1 -.1 0Z", new Fill(0xFFFFFBF0, 0xFFF7E3D2))],
            Figures = [Layer.Symbol("teapot", new Fill(0xFFE7708F, 0xFFB23A62), 128, 126, 122) with { Edge = Light }],
        },
        // Golden Bat
        ["P1"] = new("shield", new Fill(0xFF23418F, 0xFF0B1740))
        {
            Frame = Gold,
            Scale = 0.8f,
            Behind = [Laurels],
            Field = [new Layer(Rays, new Fill(0x60FFD766, 0x18FFD766))],
            Figures = [Layer.Symbol("crossed bats", new Fill(0xFFFFF0B0, 0xFFE09A1E), 128, 128, 152) with { Edge = Dark }],
        },
        // Night Watch
        ["P2"] = new("roundel", new Fill(0xFF1B1F4B, 0xFF4A3F8C))
        {
            Frame = Silver,
            Field =
            [
                Layer.Symbol("sparkles", new Fill(0xFFFFFFFF, 0x60FFFFFF), 128, 96, 190),
                new Layer("M128 44 a78 78 0 1 1 -.1 0Z", new Fill(0xFFFFF8D8, 0xFFE8C765)),
            ],
            Figures = [Layer.Symbol("owl", new Fill(0xFF4B4470, 0xFF1D1A3A), 128, 134, 150) with { Edge = Light }],
        },
        // Monsoon
        ["P3"] = new("pointed shield", new Fill(0xFF163A5F, 0xFF1FA3A0))
        {
            Frame = Silver,
            Field =
            [
                Layer.Symbol("rain", new Fill(0x70BFF4FF, 0x30BFF4FF), 128, 120, 230),
                Layer.Symbol("wave", new Fill(0xFF9FEDEA, 0xFF0F6F86), 128, 214, 150),
            ],
            Figures = [Layer.Symbol("storm", new Fill(0xFFFFFFFF, 0xFFB7D6E8), 128, 112, 128) with { Edge = Dark }],
        },
        // Comet
        ["P4"] = new("hexagon", new Fill(0xFF0E0B2E, 0xFF5A1E7A))
        {
            Frame = new Fill(0xFFF0C6FF, 0xFF7A3FB0),
            Field = [Layer.Symbol("sparkles", new Fill(0xE0FFFFFF, 0x80FFC8FF), 128, 128, 210)],
            Figures = [Layer.Symbol("meteor", new Fill(0xFFFF6AD5, 0xFFFFE36A, 45), 128, 130, 168) with { Edge = Dark }],
        },
        // Sea Serpent
        ["P5"] = new("crest", new Fill(0xFF0D2C54, 0xFF0A6E7C))
        {
            Frame = Gold,
            Field =
            [
                new Layer("M128 36 a70 70 0 1 1 -.1 0Z", new Fill(0xFFFFF6CF, 0xFFF4A742)),
                Layer.Symbol("serpent", new Fill(0xFF8DF7A8, 0xFF0E8A5E), 128, 122, 160) with { Edge = Dark },
                new Layer("M0 178 Q32 152 64 178 T128 178 T192 178 T256 178 V256 H0Z", new Fill(0xFF2FB6C4, 0xFF0B5C7A)),
                new Layer("M-32 206 q32 -24 64 0 t64 0 t64 0 t64 0 t64 0 V256 H-32Z", new Fill(0xFF1B86A0, 0xFF083A58)),
            ],
        },
        // Firebird
        ["P6"] = new("shield", new Fill(0xFF5A0F1E, 0xFF1E0508))
        {
            Frame = Gold,
            Scale = 0.88f,
            Field =
            [
                new Layer(Rays, new Fill(0x50FF7A2E, 0x10FF7A2E)),
                Layer.Symbol("flame", new Fill(0xFFFF8A1E, 0xFFB3201A), 128, 210, 190),
            ],
            Figures = [Layer.Symbol("firebird", new Fill(0xFFFFF07A, 0xFFF2491F), 128, 124, 250) with { Edge = 0xE0300608 }],
        },
        // City Gate
        ["F1"] = new("battlement", new Fill(0xFFE9744A, 0xFF6A2A5E))
        {
            Frame = Stone,
            Field = [new Layer("M0 196 H256 V256 H0Z", new Fill(0xFF4A2144, 0xFF2A1028))],
            Figures = [Layer.Symbol("gate", new Fill(0xFFFFF6E0, 0xFFC9B48A), 128, 134, 130) with { Edge = Dark }],
        },
        // Laurel
        ["F2"] = new("roundel", new Fill(0xFF1F7A55, 0xFF083525))
        {
            Frame = Gold,
            Scale = 0.66f,
            Behind = [Laurels],
            Field = [new Layer(Rays, new Fill(0x50FFE9A0, 0x10FFE9A0))],
            Figures = [Layer.Symbol("crown", new Fill(0xFFFFF3B8, 0xFFE39B1B), 128, 128, 150) with { Edge = Dark }],
        },
        // World Hundred
        ["F100"] = new("hexagon", new Fill(0xFF24407C, 0xFF0B1734))
        {
            Frame = Gold,
            Scale = 0.66f,
            Behind = [Laurels],
            Field = [new Layer(Rays, new Fill(0x50FFE9A0, 0x10FFE9A0))],
            Figures = [Layer.Symbol("star", new Fill(0xFFFFF3B8, 0xFFE39B1B), 128, 128, 150) with { Edge = Dark }],
        },
    };
}
