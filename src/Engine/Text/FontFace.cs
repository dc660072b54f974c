using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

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
        using var face = new Face((_, table) => ReadTable(typeface, table));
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

    /// <summary>A font of emojis is hundreds of megabytes of pictures, and shaping looks at none of them.</summary>
    private static Blob ReadTable(SKTypeface typeface, Tag table)
    {
        if (!typeface.TryGetTableData(table, out var data)) return Blob.Empty;
        var memory = GCHandle.Alloc(data, GCHandleType.Pinned);
        return new Blob(memory.AddrOfPinnedObject(), data.Length, MemoryMode.ReadOnly, memory.Free);
    }

    /// <summary>Glyphs stand at fractions of a pixel, so that a text is as wide as it was measured at every scale.</summary>
    public SKFont FontAt(float size) =>
        new(Typeface, size) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
}
