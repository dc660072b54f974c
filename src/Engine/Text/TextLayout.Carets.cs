using System.Numerics;
using SkiaSharp;

namespace Quendrix.Engine.Text;

internal sealed partial class TextLayout
{
    /// <summary>The line without width where a caret stands before a character, or behind the last one.</summary>
    public SKRect CaretAt(int index)
    {
        var line = lines.FindLast(line => text.StartOf(line.First) <= index) ?? lines[0];
        var x = line.Left + PlaceIn(line, index);
        return new SKRect(x, line.Top, x, line.Top + line.Height);
    }

    /// <summary>The place between characters that is nearest to a point, or that before the character there.</summary>
    public int IndexAt(Vector2 point, bool before = false)
    {
        var line = lines.Find(line => point.Y < line.Top + line.Height) ?? lines[^1];
        var x = point.X - line.Left;
        for (var i = line.First; i < line.End; i++)
        {
            var (cluster, place) = (text.Clusters[i], line.PlaceOf(i));
            if (x < place || x >= place + cluster.Advance) continue;
            var isLeftHalf = x < place + cluster.Advance / 2;
            return before || isLeftHalf != cluster.Run.IsRightToLeft ? cluster.Start : cluster.End;
        }
        return x <= 0 ? text.StartOf(line.First) : EndOf(line);
    }

    /// <summary>The upright bands that cover a part of the text, one for each line it is on.</summary>
    public IEnumerable<SKRect> BandsOf(int start, int end)
    {
        foreach (var line in lines)
        {
            var (from, to) = (Math.Max(start, text.StartOf(line.First)), Math.Min(end, EndOf(line)));
            if (from >= to) continue;
            var (a, b) = (PlaceIn(line, from), PlaceIn(line, to));
            yield return new SKRect(line.Left + Math.Min(a, b), line.Top, line.Left + Math.Max(a, b), line.Top + line.Height);
        }
    }

    private float PlaceIn(TextLine line, int index)
    {
        if (line.First == line.End) return line.Pen;
        var i = line.First;
        while (i < line.End - 1 && index >= text.Clusters[i].End) i++;
        var cluster = text.Clusters[i];
        var share = Math.Min(1, (index - cluster.Start) / (float)cluster.Length);
        return line.PlaceOf(i) + cluster.Advance * (cluster.Run.IsRightToLeft ? 1 - share : share);
    }

    /// <summary>Behind the last character of a line. Where a line was broken after a blank, that is before the blank.</summary>
    private int EndOf(TextLine line)
    {
        var isBroken = line != lines[^1] && line.End > line.First && !text.EndsLine(line.End);
        return isBroken && text.IsBlank(line.End - 1) ? text.StartOf(line.End - 1) : text.StartOf(line.End);
    }
}
