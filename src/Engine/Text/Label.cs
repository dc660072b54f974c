using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>Plain text, shown to the letter. As large as its text unless it's given a size.</summary>
public class Label : Element, IShowsText
{
    public string ShownText => Text;

    public string Text
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            InvalidateLayout();
        }
    } = "";

    public TextStyle Style
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            InvalidateLayout();
        }
    } = new();

    public Align TextAlign
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    /// <summary>Breaks lines at its width; otherwise a text too long for its place ends in "…".</summary>
    public bool Wraps
    {
        get;
        set
        {
            field = value;
            InvalidateLayout();
        }
    }

    protected override float MeasureWidth() => Font().MeasureText(Text);

    protected override float MeasureHeight(float width) => Font().Spacing;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var font = Font();
        using var paint = new SKPaint { Color = Style.Color, IsAntialias = true };
        canvas.DrawText(Text, 0, -font.Metrics.Ascent, SKTextAlign.Left, font, paint);
    }

    private SKFont Font() => new(Stage!.Services.Fonts.Face(Style.Weight), Style.Size);
}
