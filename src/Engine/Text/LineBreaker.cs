namespace Quendrix.Engine.Text;

/// <summary>Fills lines one after the other. A word that is wider than the place is broken between characters.</summary>
internal readonly struct LineBreaker(ShapedText text, float width, bool wraps)
{
    /// <summary>Measured widths come back through sums and differences; nobody sees this much.</summary>
    public const float Tolerance = 0.5f;

    public List<TextLine> Break()
    {
        var lines = new List<TextLine>();
        for (int first = 0, next; first <= text.Clusters.Count; first = next)
        {
            (var end, next) = EndOfLine(first);
            lines.Add(new TextLine(text, first, end, IndentBase));
        }
        return lines;
    }

    private float IndentBase => float.IsFinite(width) ? width : 0;

    private (int End, int Next) EndOfLine(int first)
    {
        var (pen, lastBreak) = (0f, first);
        for (var i = first; i < text.Clusters.Count; i++)
        {
            var cluster = text.Clusters[i];
            if (text.EndsLine(i)) return (i, i + 1);
            if (wraps && text.BreaksBefore(i)) lastBreak = i;
            pen = Math.Max(pen, cluster.Run.Source.Indent * IndentBase) + cluster.Advance;
            if (!wraps || i == first || pen <= width + Tolerance || text.IsBlank(i)) continue;
            var end = lastBreak > first ? lastBreak : i;
            return (end, end);
        }
        return (text.Clusters.Count, text.Clusters.Count + 1);
    }
}
