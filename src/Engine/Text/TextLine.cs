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
        foreach (var cluster in FromLeftToRight(text))
        {
            var (run, advance) = (text.Clusters[cluster].Run, text.Clusters[cluster].Advance);
            Pen = Math.Max(Pen, run.Source.Indent * indentBase);
            places[cluster - first] = Pen;
            Pen += advance;
            if (!text.IsBlank(cluster)) Width = Pen;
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

    /// <summary>Turns around what runs from right to left, and once more what lies in that, as a number does.</summary>
    private int[] FromLeftToRight(ShapedText text)
    {
        var order = new int[End - First];
        for (var i = 0; i < order.Length; i++) order[i] = First + i;
        var visible = order.Length;
        while (visible > 0 && text.IsBlank(order[visible - 1])) visible--;
        for (var level = text.HighestLevel; level > 0; level--)
            for (int start = 0, end; start < visible; start = end + 1)
            {
                for (end = start; end < visible && text.Clusters[order[end]].Run.Level >= level; end++) { }
                order.AsSpan(start, end - start).Reverse();
            }
        return order;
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
