using HarfBuzzSharp;
using Quendrix.Engine.Drawing;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Quendrix.Engine.Text;

/// <summary>Turns characters into placed glyphs. HarfBuzz puts Thai marks above and below their letters.</summary>
internal sealed class Shaper(FontStore fonts, byte[] levels)
{
    private readonly List<Cluster> clusters = [];
    private int offset;

    public static ShapedText Shape(FontStore fonts, IReadOnlyList<TextRun> runs)
    {
        var text = string.Concat(runs.Select(static run => run.Text));
        var shaper = new Shaper(fonts, Directions.LevelsIn(Printable(text)));
        foreach (var run in runs) shaper.Add(run);
        return new ShapedText(text, shaper.clusters, shaper.Blank(runs[^1]), fonts.WholeWords);
    }

    /// <summary>Shapes a short text in the look of its neighbour.</summary>
    public static Cluster ShapeSign(FontStore fonts, TextRun neighbour, string sign)
    {
        var shaper = new Shaper(fonts, new byte[sign.Length]);
        shaper.Add(neighbour with { Text = sign, Picture = null });
        return shaper.clusters[0];
    }

    private GlyphRun Blank(TextRun run) => new(run, fonts.Own(run.Weight));

    private void Add(TextRun run)
    {
        if (run.Picture is { } picture) AddPicture(run, fonts.InlineSprite(picture));
        else AddLines(run, Printable(run.Text));
        offset += run.Text.Length;
    }

    private void AddPicture(TextRun run, Sprite sprite)
    {
        var picture = new GlyphRun(run, fonts.Own(run.Weight)) { Picture = sprite, Level = levels[offset] };
        clusters.Add(new Cluster(offset, run.Text.Length, picture, 0, 0, picture.PictureBox(0, 0).Width));
    }

    private void AddLines(TextRun run, string text)
    {
        for (int start = 0, end; start <= text.Length; start = end + 1)
        {
            end = text.IndexOf('\n', start);
            if (end < 0) end = text.Length;
            foreach (var piece in TextPiece.Of(text, start, end, new(levels, offset, text.Length), fonts, run.Weight))
                AddPiece(run, text, piece);
            if (end < text.Length) clusters.Add(new Cluster(offset + end, 1, Blank(run), 0, 0, 0));
        }
    }

    private void AddPiece(TextRun run, string text, TextPiece piece)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text, piece.Start, piece.End - piece.Start);
        (buffer.Script, buffer.Direction) = (piece.Script, piece.Level % 2 == 1 ? Direction.RightToLeft : Direction.LeftToRight);
        buffer.GuessSegmentProperties();
        piece.Face.Shape(buffer);

        var glyphRun = new GlyphRun(run, fonts.Own(run.Weight), piece.Face, buffer.Length) { Level = piece.Level };
        var first = clusters.Count;
        AddClusters(glyphRun, buffer.GetGlyphInfoSpan(), buffer.GetGlyphPositionSpan());
        if (glyphRun.IsRightToLeft) clusters.Reverse(first, clusters.Count - first);
        SetLengths(first, offset + piece.End);
    }

    private void AddClusters(GlyphRun run, ReadOnlySpan<GlyphInfo> infos, ReadOnlySpan<GlyphPosition> positions)
    {
        var unit = run.Size / run.Face.UnitsPerEm;
        for (int first = 0, i; first < infos.Length; first = i)
        {
            var advance = 0f;
            for (i = first; i < infos.Length && infos[i].Cluster == infos[first].Cluster; i++)
            {
                run.Glyphs[i] = (ushort)infos[i].Codepoint;
                run.Offsets[i] = new SKPoint(advance + positions[i].XOffset * unit, -positions[i].YOffset * unit);
                advance += positions[i].XAdvance * unit;
            }
            clusters.Add(new Cluster(offset + (int)infos[first].Cluster, 0, run, first, i - first, advance));
        }
    }

    /// <summary>HarfBuzz tells where each cluster starts; it ends where the next one does.</summary>
    private void SetLengths(int first, int end)
    {
        for (var i = clusters.Count - 1; i >= first; i--)
        {
            clusters[i] = clusters[i] with { Length = end - clusters[i].Start };
            end = clusters[i].Start;
        }
    }

    /// <summary>
    /// Control characters have no glyph. A blank for each keeps all places in the text. Those that turn the rest of a text around
    /// do nothing, or players could pass for others.
    /// </summary>
    private static string Printable(string text)
    {
        if (!text.Any(static unit => IsUnprintable(unit) || TurnsText(unit))) return text;
        return string.Concat(text.Select(static unit => IsUnprintable(unit) ? ' ' : TurnsText(unit) ? '\u200B' : unit));
    }

    private static bool TurnsText(char unit) => unit is >= '\u202A' and <= '\u202E';

    private static bool IsUnprintable(char unit) => char.IsControl(unit) && unit != '\n' || unit is '\u2028' or '\u2029';
}
