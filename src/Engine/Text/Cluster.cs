namespace Quendrix.Engine.Text;

/// <summary>Glyphs that can't be parted: those of one character as readers count them, sometimes of more.</summary>
internal readonly record struct Cluster(int Start, int Length, GlyphRun Run, int FirstGlyph, int GlyphCount, float Advance)
{
    public int End => Start + Length;
}
