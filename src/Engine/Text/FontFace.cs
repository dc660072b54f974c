using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Quendrix.Engine.Text;

/// <summary>One font, ready to shape and to draw. Its measures are for a text of size 1.</summary>
internal sealed class FontFace
{
    private readonly Font shaping;
    private readonly SKFont probe;

    public FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        probe = FontAt(1);
        (Ascent, Descent, CapHeight) = (-probe.Metrics.Ascent, probe.Metrics.Descent, probe.Metrics.CapHeight);
        using var blob = typeface.OpenStream(out var index)?.ToHarfBuzzBlob() ?? Blob.Empty;
        using var face = new Face(blob, index);
        shaping = new Font(face);
        shaping.SetScale(UnitsPerEm, UnitsPerEm);
    }

    public SKTypeface Typeface { get; }

    public float Ascent { get; }

    public float Descent { get; }

    public float CapHeight { get; }

    public int UnitsPerEm => Math.Max(1, Typeface.UnitsPerEm);

    public bool Has(int codepoint) => probe.ContainsGlyph(codepoint);

    /// <summary>Turns the characters of a buffer into placed glyphs, measured in <see cref="UnitsPerEm"/>.</summary>
    public void Shape(HarfBuzzSharp.Buffer buffer) => shaping.Shape(buffer);

    /// <summary>Glyphs stand at fractions of a pixel, so that a text is as wide as it was measured at every scale.</summary>
    public SKFont FontAt(float size) =>
        new(Typeface, size) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
}
