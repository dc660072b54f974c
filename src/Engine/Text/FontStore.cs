using System.Text;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Platform;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>
/// The fonts that came with the program. A missing one, and characters that they lack, are replaced by what the system has.
/// </summary>
public sealed class FontStore(AssetFolder assets)
{
    private readonly Dictionary<FontWeight, FontFace> own = [];
    private readonly Dictionary<int, FontFace?> substitutes = [];

    /// <summary>The sprites that rich texts show for &lt;sprite=N&gt;, by their logical names.</summary>
    public IReadOnlyDictionary<int, string> InlineSprites { get; set; } = new Dictionary<int, string>();

    /// <summary>
    /// Thai words that stay on one line. The dictionary that finds the ends of words would split them: it doesn't know words from other
    /// languages, and takes compounds for several words.
    /// </summary>
    public IReadOnlyList<string> WholeWords { get; set; } = [];

    public SKTypeface Face(FontWeight weight) => Own(weight).Typeface;

    internal FontFace Own(FontWeight weight)
    {
        if (own.TryGetValue(weight, out var face)) return face;
        return own[weight] = new FontFace(Load(FileOf(weight)));
    }

    /// <summary>The font for one character as readers count them. Where nobody has it, the own font draws a box.</summary>
    internal FontFace FaceFor(ReadOnlySpan<char> character, FontWeight weight)
    {
        var face = Own(weight);
        foreach (var rune in character.EnumerateRunes())
            if (!face.Has(rune.Value) && !IsInvisible(rune)) return Substitute(rune.Value) ?? face;
        return face;
    }

    /// <summary>An index without a sprite shows the stand-in of a sprite that is missing.</summary>
    internal Sprite InlineSprite(int index) =>
        Stage.Current.Services.Sprites[InlineSprites.GetValueOrDefault(index, $"inline_{index}")];

    private FontFace? Substitute(int codepoint)
    {
        if (substitutes.TryGetValue(codepoint, out var known)) return known;
        var found = SystemFonts.FaceWith(codepoint);
        var face = found is null ? null : FindLoaded(found.PostScriptName) ?? new FontFace(found);
        return substitutes[codepoint] = face?.Has(codepoint) == true ? face : null;
    }

    private FontFace? FindLoaded(string name) => substitutes.Values.FirstOrDefault(face => face?.Typeface.PostScriptName == name);

    private SKTypeface Load(string file)
    {
        if (SKTypeface.FromFile(assets.PathOf(file)) is { } face) return face;
        Log.Error($"There is no font {file}.");
        return SystemFonts.FaceWith('a') ?? SKTypeface.Default;
    }

    /// <summary>Joiners and selectors only change how their neighbours look.</summary>
    private static bool IsInvisible(Rune rune) =>
        Rune.GetUnicodeCategory(rune) is System.Globalization.UnicodeCategory.Format || rune.Value is >= 0xFE00 and <= 0xFE0F;

    private static string FileOf(FontWeight weight) => weight switch
    {
        FontWeight.Bold => "fonts/Kanit_700Bold.ttf",
        FontWeight.Medium => "fonts/Kanit_500Medium.ttf",
        _ => "fonts/Kanit_400Regular.ttf",
    };
}
