using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>The text of an input field with its selection and caret, scrolled so that the caret can be seen.</summary>
internal sealed partial class EditView : Element
{
    private const float CaretWidth = 3;

    private static readonly SKColor SelectionColor = new(0x5500A832);

    private TextLayout? layout;
    private float layoutWidth;
    private Vector2 scroll;

    public EditState Shown
    {
        get;
        set
        {
            if (field.Text != value.Text) Reshape();
            field = value;
            Redraw();
        }
    } = EditState.AtEndOf("");

    public TextStyle Style
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    } = new();

    public bool Wraps
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    }

    public bool ShowsCaret
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    /// <summary>The selection is text that an input method is still working on, and gets a line below it.</summary>
    public bool IsComposing { get; set; }

    private TextLayout Layout
    {
        get
        {
            var width = Wraps ? ActualSize.X : float.PositiveInfinity;
            if (layout is not null && layoutWidth == width) return layout;
            layout?.Dispose();
            layoutWidth = width;
            return layout = LayOut(width);
        }
    }

    /// <summary>Counted like the layout: from the start of the text, y down.</summary>
    private SKRect Caret
    {
        get
        {
            var line = Layout.CaretAt(Shown.Caret);
            line.Inflate(0, -line.Height / 8);
            return line with { Right = line.Left + CaretWidth };
        }
    }

    protected override float MeasureHeight(float width)
    {
        using var measured = LayOut(Wraps ? width : float.PositiveInfinity);
        return measured.Size.Y;
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(-1, 0, size.X + 1, size.Y));
        canvas.Translate(-scroll.X, -scroll.Y);
        foreach (var band in Layout.BandsOf(Shown.Start, Shown.End))
        {
            var underline = band with { Top = band.Bottom - 4, Bottom = band.Bottom - 2 };
            canvas.DrawRect(IsComposing ? underline : band, Brush.Solid(IsComposing ? Style.Color : SelectionColor));
        }
        Layout.Draw(canvas, Style.Color);
        if (ShowsCaret) canvas.DrawRect(Caret, Brush.Solid(Style.Color));
        canvas.Restore();
    }

    protected override void OnDestroyed()
    {
        layout?.Dispose();
        base.OnDestroyed();
    }

    private void Reshape()
    {
        layout?.Dispose();
        layout = null;
        InvalidateLayout();
    }

    private TextLayout LayOut(float width)
    {
        var fonts = Stage.Current.Services.Fonts;
        var frame = new TextFrame(new Vector2(width, float.PositiveInfinity)) { Wraps = Wraps };
        return new TextLayout(Shaper.Shape(fonts, [TextRun.Plain(Shown.Text, Style)]), fonts, frame);
    }
}
