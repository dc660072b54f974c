using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>
/// What plain and rich labels share. As large as its text unless it's given a size; a text too long for its place ends in "…".
/// </summary>
public abstract class TextBlock : Element, IShowsText
{
    private ShapedText? shaped;
    private float contentWidth = float.NaN;
    private (float Width, float Height) measured = (float.NaN, 0);
    private TextLayout? layout;
    private Vector2 layoutSize;
    private float scale;

    /// <summary>Never null, even if a record from elsewhere lacked it.</summary>
    public string Text
    {
        get;
        set
        {
            value ??= "";
            if (field == value) return;
            field = value;
            Reshape();
        }
    } = "";

    public abstract string ShownText { get; }

    public TextStyle Style
    {
        get;
        set
        {
            if (field == value) return;
            var isSameShape = value with { Color = field.Color } == field;
            field = value;
            if (isSameShape) Recolor();
            else Reshape();
        }
    } = new();

    /// <summary>Runs over the letters from top to bottom in place of the style's colour.</summary>
    public Fill? Fill
    {
        get;
        set => Change(ref field, value);
    }

    public Align TextAlign
    {
        get;
        set => Rearrange(ref field, value);
    }

    public Align VerticalAlign
    {
        get;
        set => Rearrange(ref field, value);
    }

    /// <summary>Goes on in the next line where its width ends.</summary>
    public bool Wraps
    {
        get;
        set => Rearrange(ref field, value);
    }

    /// <summary>Zero: any number.</summary>
    public int MaxLines
    {
        get;
        set => Rearrange(ref field, value);
    }

    /// <summary>A text too long for its place gets smaller, down to this size, before it is cut. Zero: it doesn't.</summary>
    public float SmallestSize
    {
        get;
        set => Rearrange(ref field, value);
    }

    /// <summary>A part of the text can't be read, for lack of room. Known once it was drawn.</summary>
    public bool IsCut => layout is { IsCut: true };

    /// <summary>A line can end within the text and break no word, also in languages without blanks.</summary>
    public bool HasSeveralWords => Enumerable.Range(0, Shaped.Clusters.Count).Skip(1).Any(Shaped.BreaksBefore);

    protected abstract IReadOnlyList<TextRun> Runs { get; }

    protected override bool BlendsItself => !Grey;

    protected internal override bool CanBeNarrower => float.IsNaN(Width);

    private static FontStore Fonts => Stage.Current.Services.Fonts;

    /// <summary>Whether its size is fixed, so that another text moves nothing around it.</summary>
    private bool HasOwnSize => AnchorMin == AnchorMax && !float.IsNaN(Width) && !float.IsNaN(Height);

    private ShapedText Shaped => shaped ??= Shaper.Shape(Fonts, Runs);

    protected void Reshape()
    {
        shaped = null;
        Rearrange();
    }

    /// <summary>The style's colour changed and nothing else.</summary>
    protected virtual void Recolor() => Redraw();

    protected override float MeasureWidth()
    {
        if (!float.IsNaN(contentWidth)) return contentWidth;
        using var free = LayOut(new Vector2(float.PositiveInfinity));
        return contentWidth = free.Size.X / (1 - Shaped.LargestIndent);
    }

    protected override float MeasureHeight(float width)
    {
        if (measured.Width == width) return measured.Height;
        using var high = LayOut(new Vector2(width, float.PositiveInfinity));
        measured = (width, high.Size.Y);
        return measured.Height;
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (layout is null || layoutSize != size) FitInto(size);
        canvas.Save();
        if (VerticalAlign is not (Align.Center or Align.End)) canvas.Translate(0, layout!.BaseLine * (1 - scale));
        canvas.Scale(scale);
        layout!.Draw(canvas, Fill ?? Style.Color, BlendsAlone ? ShownOpacity : 1);
        canvas.Restore();
    }

    protected override void OnDestroyed()
    {
        layout?.Dispose();
        base.OnDestroyed();
    }

    private void Rearrange<T>(ref T setting, T value)
    {
        if (Equals(setting, value)) return;
        setting = value;
        Rearrange();
    }

    private void Rearrange()
    {
        layout?.Dispose();
        layout = null;
        contentWidth = measured.Width = float.NaN;
        if (HasOwnSize)
        {
            InvalidateContent();
            RedrawAlone();
        }
        else InvalidateLayout();
    }

    /// <summary>Tries ever smaller sizes, as far as the label may shrink, until nothing is cut.</summary>
    private void FitInto(Vector2 size)
    {
        (layoutSize, scale) = (size, 1);
        Replace(LayOut(size));
        for (var textSize = Style.Size - 1; layout!.IsCut && SmallestSize > 0 && textSize >= SmallestSize; textSize--)
        {
            scale = textSize / Style.Size;
            Replace(LayOut(size / scale));
        }
    }

    private void Replace(TextLayout next)
    {
        layout?.Dispose();
        layout = next;
    }

    private TextLayout LayOut(Vector2 size) => new(Shaped, Fonts, new TextFrame(size)
    {
        Wraps = Wraps, MaxLines = MaxLines, Horizontal = TextAlign, Vertical = VerticalAlign,
    });
}
