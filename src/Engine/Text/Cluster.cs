namespace Quendrix.Engine.Text;

/// <summary>The smallest part of a shaped text: glyphs that stand for one character as readers count them, sometimes for more.</summary>
internal readonly record struct Cluster(int Start, int Length, GlyphRun Run, int FirstGlyph, int GlyphCount, float Advance)
{
    public int End => Start + Length;
}
