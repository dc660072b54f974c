using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>A few letters on a colour: a role, a result, a count.</summary>
public class Badge : Panel
{
    private readonly Label label;

    public Badge(float size = 40)
    {
        Height = size;
        Radius = size / 4;
        Flow = new RowFlow { Padding = new Insets(size / 4, 0), Horizontal = Align.Center };
        Add(label = new Label { Style = new TextStyle(size * 0.55f, FontWeight.Bold) });
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    public SKColor Color
    {
        get => Fill.From;
        set => Fill = value;
    }

    public SKColor TextColor
    {
        set => label.Style = label.Style with { Color = value };
    }

    /// <summary>A long name beside it gives way.</summary>
    protected override bool CanBeNarrower => false;

    /// <summary>At least as wide as high.</summary>
    protected override float MeasureWidth() => Math.Max(Height, base.MeasureWidth());
}
