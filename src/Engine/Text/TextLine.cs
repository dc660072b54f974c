namespace Quendrix.Engine.Text;

/// <summary>Some clusters side by side, from <see cref="First"/> up to <see cref="End"/>.</summary>
internal sealed class TextLine
{
    private readonly float[] places;

    /// <param name="indentBase">The width that indents are a share of.</param>
    /// <param name="sign">The "…" of a line that was cut.</param>
    public TextLine(ShapedText text, int first, int end, float indentBase, Cluster? sign = null)
    {
        (First, End) = (first, end);
        places = new float[end - first];
        for (int i = first, next; i < end; i = next)
        {
            var run = text.Clusters[i].Run;
            for (next = i + 1; next < end && text.Clusters[next].Run == run; next++) { }
            PlaceRun(text, i, next, indentBase);
        }
        MeasureHeight(text);
        if (sign is not { } cut) return;
        (Sign, SignPlace) = (cut, Width);
        Width += cut.Advance;
    }

    public int First { get; }

    public int End { get; }

    /// <summary>Up to the last visible character: blanks at the end of a line take no room.</summary>
    public float Width { get; private set; }

    /// <summary>Where the next character would stand.</summary>
    public float Pen { get; private set; }

    public float Height { get; private set; }

    /// <summary>From the upper edge of the line.</summary>
    public float BaseLine { get; private set; }

    /// <summary>Where the line stands in the layout.</summary>
    public float Left { get; set; }

    public float Top { get; set; }

    public Cluster? Sign { get; }

    public float SignPlace { get; }

    /// <summary>The left end of a cluster, from that of the line.</summary>
    public float PlaceOf(int cluster) => places[cluster - First];

    public float EndOf(int cluster, ShapedText text) => PlaceOf(cluster) + text.Clusters[cluster].Advance;

    private void PlaceRun(ShapedText text, int first, int end, float indentBase)
    {
        var (run, clusters) = (text.Clusters[first].Run, text.Clusters);
        Pen = Math.Max(Pen, run.Source.Indent * indentBase);
        for (var i = 0; i < end - first; i++)
        {
            var cluster = run.IsRightToLeft ? end - 1 - i : first + i;
            places[cluster - First] = Pen;
            Pen += clusters[cluster].Advance;
            if (!text.IsBlank(cluster)) Width = Pen;
        }
    }

    private void MeasureHeight(ShapedText text)
    {
        var (ascent, descent) = (0f, 0f);
        for (var i = First; i < Math.Max(End, First + 1); i++)
        {
            var run = text.RunAt(i);
            Height = Math.Max(Height, (run.Ascent + run.Descent) * run.Source.LineHeight);
            (ascent, descent) = (Math.Max(ascent, run.Ascent), Math.Max(descent, run.Descent));
        }
        BaseLine = (Height - ascent - descent) / 2 + ascent;
    }
}
