using System.Numerics;
using Quendrix.Engine.Layout;

namespace Quendrix.Engine.Text;

/// <summary>A shaped text in its place: broken into lines, cut, aligned, ready to draw and to find characters in.</summary>
internal sealed partial class TextLayout : IDisposable
{
    /// <summary>The share of a line that may miss in the height: less than this is free of ink.</summary>
    private const float SpareOfLine = 0.25f;

    private readonly ShapedText text;
    private readonly List<TextLine> lines;

    public TextLayout(ShapedText text, FontStore fonts, TextFrame frame)
    {
        this.text = text;
        lines = new LineBreaker(text, frame.Size.X, frame.Wraps).Break();
        Cut(frame, fonts);
        Size = new Vector2(lines.Max(static line => line.Width), lines.Sum(static line => line.Height));
        Place(frame);
    }

    /// <summary>Of the text itself.</summary>
    public Vector2 Size { get; }

    /// <summary>Of the first line.</summary>
    public float BaseLine => lines[0].Top + lines[0].BaseLine;

    public bool IsCut { get; private set; }

    private void Cut(TextFrame frame, FontStore fonts)
    {
        var count = CountFitting(frame);
        var isLineMissing = count < lines.Count;
        lines.RemoveRange(count, lines.Count - count);
        for (var i = 0; i < count; i++)
        {
            if (lines[i].Width <= frame.Size.X + LineBreaker.Tolerance && !(isLineMissing && i == count - 1)) continue;
            lines[i] = Shorten(lines[i], frame.Size.X, fonts);
            IsCut = true;
        }
    }

    private int CountFitting(TextFrame frame)
    {
        var (count, bottom) = (0, 0f);
        foreach (var line in lines)
        {
            bottom += line.Height;
            if (count > 0 && bottom - line.Height * SpareOfLine > frame.Size.Y || count == frame.MaxLines && count > 0) break;
            count++;
        }
        return count;
    }

    private TextLine Shorten(TextLine line, float width, FontStore fonts)
    {
        var sign = Shaper.ShapeSign(fonts, text.RunAt(Math.Max(line.First, line.End - 1)).Source, "…");
        var (end, pen) = (line.End, line.Pen);
        while (end > line.First && (text.IsBlank(end - 1) || pen + sign.Advance > width)) pen -= text.Clusters[--end].Advance;
        return new TextLine(text, line.First, end, width, sign.Advance <= width ? sign : null);
    }

    private void Place(TextFrame frame)
    {
        var top = Flow.Offset(frame.Vertical, frame.Size.Y - Size.Y);
        foreach (var line in lines)
        {
            (line.Top, line.Left) = (top, Flow.Offset(frame.Horizontal, frame.Size.X - line.Width));
            top += line.Height;
        }
    }
}
