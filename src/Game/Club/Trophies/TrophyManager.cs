using Quendrix.Engine.Drawing;

namespace Quendrix.Game.Club.Trophies;

/// <summary>Knows the looks of what clubs win. The cups of alliances are <see cref="TrophyNode"/>s.</summary>
public static class TrophyManager
{
    private const string Handles =
        "M70 50 H40 C40 108 64 136 104 142 L108 124 C78 120 62 98 60 68 H72Z M186 50 H216 C216 108 192 136 152 142 L148 124 C178 120 194 98 196 68 H184Z";
    private const string Bowl = "M66 30 H190 C190 108 172 150 128 160 C84 150 66 108 66 30Z";
    private const string Shine = "M84 44 H104 C104 92 110 122 122 142 C96 126 84 94 84 44Z";
    private const string Stem = "M116 156 H140 L150 196 H106Z";
    private const string Foot = "M82 192 H174 L186 232 H70Z";
    private const string Plate = "M106 203 H150 V221 H106Z";
    private const string Goblet = "M76 24 H180 C184 92 168 128 138 138 L136 186 H120 L118 138 C88 128 72 92 76 24Z";
    private const string Crown = "M14 186 C14 110 58 80 116 80 C176 80 210 120 210 186 Z";
    private const string Panels = "M116 80 C88 98 80 140 80 186 H14 C14 110 58 80 116 80Z";
    private const string Peak = "M92 186 H210 C232 192 242 210 242 232 C198 216 142 214 84 220 C80 206 82 194 92 186Z";
    private const string Button = "M104 70 H128 V84 H104Z";

    /// <summary>Gold, silver and bronze, each from light to dark.</summary>
    private static readonly (Fill Body, Fill Light)[] Metals =
    [
        (new(0xFFFFC93C, 0xFFD98E04), new(0xFFFFF0B8, 0x60FFF0B8)), (new(0xFFE3E8EC, 0xFF97A3AD), new(0xFFFFFFFF, 0x60FFFFFF)),
        (new(0xFFE09A5B, 0xFF9C5A22), new(0xFFF7CFA8, 0x60F7CFA8)),
    ];

    private static readonly Fill Wood = new(0xFF7A4A2C, 0xFF4B2A18);

    public static Sprite CupTrophy { get; } = Make("cup", 1, static metal =>
        [(Goblet, metal.Body), (Shine, metal.Light), ("M84 182 H172 L182 204 H74Z", metal.Body), ("M70 204 H186 V234 H70Z", Wood), (Plate, metal.Body)])!;

    /// <summary>Null for a place that wins nothing.</summary>
    public static Sprite? GetLeagueTrophySprite(int order) => Make("league", order, static metal =>
        [(Handles, metal.Body), (Bowl, metal.Body), (Shine, metal.Light), (Stem, metal.Body), (Foot, Wood), (Plate, metal.Body)]);

    /// <summary>The caps that alliances win, and a plain one for clubs without any.</summary>
    public static Sprite GetCap(CapColor color)
    {
        var (body, panel, peak) = color switch
        {
            CapColor.Orange => (new Fill(0xFFFFB066, 0xFFF59242), new Fill(0xFFF98A2B, 0xFFE5701B), new Fill(0xFFD9601A, 0xFFB84A0D)),
            CapColor.Purple => (new Fill(0xFFB99AF0, 0xFF9C76E0), new Fill(0xFF9A70E0, 0xFF7D52CB), new Fill(0xFF7344C0, 0xFF5A319E)),
            _ => (new Fill(0xFFDCE4E0, 0xFFB8C5BF), new Fill(0xFFC4D0CA, 0xFF9FB0A8), new Fill(0xFF8FA29A, 0xFF74887F)),
        };
        return new PaperSprite(("cap", color), (Button, peak), (Crown, body), (Panels, panel), (Peak, peak));
    }

    private static PaperSprite? Make(string kind, int order, Func<(Fill Body, Fill Light), (string, Fill)[]> paint) =>
        order >= 1 && order <= Metals.Length ? new PaperSprite((kind, order), paint(Metals[order - 1])) : null;
}
