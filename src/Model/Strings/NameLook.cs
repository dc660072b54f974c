using System.Globalization;
using System.Text;

namespace Quendrix.Model.Strings;

/// <summary>What a name looks like. Names that can be taken for each other have the same look.</summary>
public static class NameLook
{
    /// <summary>Greek and Cyrillic capitals, and a small letter, that are drawn as the Latin capitals below them.</summary>
    private const string Borrowed = "ΑΒΕΖΗΙΚΜΝΟΡΤΥΧ" + "АВЕЅІЈКМНОРСТУХԚԜҮ" + "ı";
    private const string Latin = "ABEZHIKMNOPTYX" + "ABESIJKMHOPCTYXQWY" + "I";

    /// <summary>On one letter. No language needs more.</summary>
    private const int MostAccents = 4;

    /// <summary>
    /// Wide, raised and joined forms become plain letters, and what can't be seen is left out. Blanks count once between words.
    /// Letter case doesn't matter, nor the alphabet where the capital is the same.
    /// </summary>
    public static string Of(string name)
    {
        // Halves of letters can't be normalised.
        var whole = string.Concat(name.EnumerateRunes());
        var letters = whole.Normalize(NormalizationForm.FormKC).ToUpperInvariant().EnumerateRunes();
        var look = string.Concat(letters.Where(IsSeen).Select(ToLatin));
        return string.Join(' ', look.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
    }

    /// <summary>A computer takes these for letters or accents, but they look like nothing: they join, fill up syllables, or are blanks.</summary>
    public static bool IsBlank(Rune letter) => letter.Value is 0x034F or 0x115F or 0x1160 or 0x17B4 or 0x17B5 or 0x2800 or 0x3164 or 0xFFA0;

    /// <summary>Can't be seen, but belongs to the spelling of many languages.</summary>
    public static bool IsJoiner(Rune letter) => letter.Value is 0x200C or 0x200D;

    /// <summary>Many accents on one letter reach into the lines above and below.</summary>
    public static bool HasPile(string text)
    {
        var accents = 0;
        return text.EnumerateRunes().Any(letter => (accents = IsAccent(letter) ? accents + 1 : IsJoiner(letter) ? accents : 0) > MostAccents);
    }

    private static bool IsAccent(Rune letter) => Rune.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark;

    private static string ToLatin(Rune letter) =>
        Borrowed.IndexOf($"{letter}", StringComparison.Ordinal) is >= 0 and var i ? $"{Latin[i]}" : $"{letter}";

    private static bool IsSeen(Rune letter) => letter.Value switch
    {
        // Choose among the pictures of the sign before.
        (>= 0xFE00 and <= 0xFE0F) or (>= 0xE0100 and <= 0xE01EF) => false,
        _ => !IsBlank(letter) && Rune.GetUnicodeCategory(letter) is not (UnicodeCategory.Format or UnicodeCategory.Control),
    };
}
