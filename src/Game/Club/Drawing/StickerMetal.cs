/*
 * Picks the two fills of a seal by an achievement's tokens. The bounds are tried from the highest
 * down, so 40 and more give Night, 15 to 39 Gold, 5 to 14 Silver, and anything less, zero and
 * negative numbers included, Bronze.
 */
using Quendrix.Engine.Drawing;

namespace Quendrix.Game.Club.Drawing;

/// <summary>What a sticker's seal is made of.</summary>
internal sealed record StickerMetal(Fill Edge, Fill Field)
{
    private static readonly StickerMetal Bronze = new(new Fill(0xFFE0A070, 0xFFA4622F), new Fill(0xFFC98450, 0xFF8A4D22));
    private static readonly StickerMetal Silver = new(new Fill(0xFFEFF3F5, 0xFFA3B0B8), new Fill(0xFFC3CFD6, 0xFF7F8F99));
    private static readonly StickerMetal Gold = new(new Fill(0xFFFFE07A, 0xFFE39B12), new Fill(0xFFF9C22E, 0xFFC97A08));
    private static readonly StickerMetal Night = new(new Fill(0xFFB99CF5, 0xFF5B3FA8), new Fill(0xFF7C5BD0, 0xFF34206E));

    /// <param name="tokens">That the achievement is worth.</param>
    public static StickerMetal Of(int tokens) => tokens switch { >= 40 => Night, >= 15 => Gold, >= 5 => Silver, _ => Bronze };
}
