using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>Shaped glyphs of one font in one look, or an inline picture, which has none.</summary>
internal sealed class GlyphRun
{
    private const float RaisedSize = 0.58f;
    private const float PictureSize = 1.2f;

    public GlyphRun(TextRun run, FontFace own, FontFace? face = null, int glyphCount = 0)
    {
        Source = run;
        Face = face ?? own;
        Size = run.IsRaised ? run.Size * RaisedSize : run.Size;
        Rise = own.CapHeight * (run.Size - Size);
        CapHeight = own.CapHeight * Size;
        (Ascent, Descent) = (own.Ascent * run.Size, own.Descent * run.Size);
        (Glyphs, Offsets) = (new ushort[glyphCount], new SKPoint[glyphCount]);
    }

    public TextRun Source { get; }

    public FontFace Face { get; }

    public float Size { get; }

    /// <summary>How far the glyphs stand above the base line.</summary>
    public float Rise { get; }

    public float CapHeight { get; }

    /// <summary>What a line keeps free above its base line: the same for glyphs that another font lends.</summary>
    public float Ascent { get; }

    public float Descent { get; }

    /// <summary>See <see cref="Directions"/>.</summary>
    public byte Level { get; init; }

    public bool IsRightToLeft => Level % 2 == 1;

    public ushort[] Glyphs { get; }

    /// <summary>From the left end of each glyph's cluster.</summary>
    public SKPoint[] Offsets { get; }

    public Sprite? Picture { get; init; }

    /// <summary>An inline picture is a little higher than capitals, and level with their middle.</summary>
    public SKRect PictureBox(float x, float baseLine)
    {
        var (natural, height) = (Picture!.NaturalSize, Size * PictureSize);
        var top = baseLine - Rise - (CapHeight + height) / 2;
        return new SKRect(x, top, x + height * natural.X / Math.Max(1, natural.Y), top + height);
    }
}
