using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>One of the names in a <see cref="ChoiceBar"/>.</summary>
public sealed class Choice : Toggle
{
    private readonly Label on;
    private readonly Label off;
    private readonly NoticeDot notice = new() { Active = false };

    internal Choice(string text, PanelLook look, TextStyle on, TextStyle off)
    {
        Radius = look.Radius;
        OnFace = new Panel { Place = Place.Fill, Look = look, Children = [this.on = LabelIn(on)] };
        OffFace = this.off = LabelIn(off);
        Add(notice);
        Text = text;
    }

    public string Text
    {
        get => on.Text;
        set
        {
            on.Text = off.Text = value;
            InvalidateLayout();
        }
    }

    /// <summary>Something new waits there.</summary>
    public bool HasNotice
    {
        get => notice.Active;
        set
        {
            notice.Active = value;
            // Beside the name, or where that is nearly as wide as its place, at its corner.
            notice.Place = Place.Center(18, 18, Math.Min(off.ContentWidth / 2 + 12, ActualSize.X / 2 - 11), 12);
        }
    }

    /// <summary>Chosen or not, it takes the same room.</summary>
    protected override float MeasureWidth() => Math.Max(on.ContentWidth, off.ContentWidth) + 48;

    private static Label LabelIn(TextStyle style) => new()
    {
        Place = Place.Inside(new Insets(8, 0)), Style = style, SmallestSize = Lettering.Smallest, TextAlign = Align.Center, VerticalAlign = Align.Center,
    };
}
