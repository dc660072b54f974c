using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>Sits at the upper right of something in which news wait; with a number, or as a plain dot.</summary>
public sealed class NoticeDot : Panel
{
    private readonly Label label;

    public NoticeDot()
    {
        CatchesPointer = false;
        InFlow = false;
        Look = new PanelLook { Fill = ColorPalette.Font.notice_red, Radius = 14, BorderColor = Ink.White, BorderWidth = 2 };
        Add(label = new Label
        {
            Place = Place.Fill, Style = Lettering.Print with { Color = Ink.White, Weight = FontWeight.Bold }, TextAlign = Align.Center,
            VerticalAlign = Align.Center,
        });
        Count = 0;
    }

    /// <summary>Zero: a plain dot.</summary>
    public int Count
    {
        get;
        set
        {
            field = value;
            label.Text = value switch { 0 => "", > 99 => "99+", _ => value.ToString() };
            var size = value == 0 ? 18 : 28;
            Place = Place.TopRight(4, 4, value == 0 ? size : Math.Max(size, label.ContentWidth + 14), size);
        }
    }
}
