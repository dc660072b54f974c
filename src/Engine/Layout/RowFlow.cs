/*
 * Places children from left to right in one line. Measuring the height and arranging both take the
 * widths from Widths, so that a text is measured at the width it will get in the same room. Widths
 * starts from what each child wants, lets the growing ones take up the difference and leaves any
 * lack that remains to Narrow. RowsFlow also uses the second Arrange, once for each of its rows.
 */
using System.Numerics;

namespace Quendrix.Engine.Layout;

/// <summary>
/// Children side by side. Those with <see cref="Element.Grow"/> share the spare width. Where it is too narrow, texts get narrower.
/// </summary>
public sealed record RowFlow : Flow
{
    /// <summary>Where the children stand when nobody takes the spare width.</summary>
    public Align Horizontal { get; init; }

    public Align Vertical { get; init; } = Align.Center;

    internal override float MeasureWidth(Element parent)
    {
        var children = ChildrenOf(parent);
        return Padding.Width + Gaps(children) + children.Sum(static child => child.WantedWidth);
    }

    internal override float MeasureHeight(Element parent, float width)
    {
        var (children, height) = (ChildrenOf(parent), 0f);
        var widths = Widths(children, width - Padding.Width);
        for (var i = 0; i < children.Count; i++) height = Math.Max(height, children[i].WantedHeight(widths[i]));
        return Padding.Height + height;
    }

    internal override void Arrange(Element parent, Vector2 size) =>
        Arrange(ChildrenOf(parent), new Rect(Padding.Left, Padding.Top, size.X - Padding.Width, size.Y - Padding.Height));

    /// <param name="room">Without the padding, from the parent's upper left corner with y down.</param>
    internal void Arrange(List<Element> children, Rect room)
    {
        var widths = Widths(children, room.Width);
        var x = room.X + Offset(Horizontal, room.Width - Gaps(children) - widths.Sum());
        for (var i = 0; i < children.Count; i++)
        {
            var height = Vertical == Align.Stretch ? room.Height : children[i].WantedHeight(widths[i]);
            children[i].GiveSlot(new Rect(x, room.Y + Offset(Vertical, room.Height - height), widths[i], height));
            x += widths[i] + Spacing;
        }
    }

    private float Gaps(List<Element> children) => Spacing * Math.Max(0, children.Count - 1);

    private float[] Widths(List<Element> children, float room)
    {
        var widths = children.ConvertAll(static child => child.WantedWidth).ToArray();
        var (spare, shares) = (room - Gaps(children) - widths.Sum(), children.Sum(static child => child.Grow));
        // A negative spare is shared in the same way, so growing children shrink first, down to
        // zero at the least.
        if (shares > 0)
            for (var i = 0; i < widths.Length; i++) widths[i] = Math.Max(0, widths[i] + spare * children[i].Grow / shares);
        if (spare < 0) Narrow(children, widths, room - Gaps(children));
        return widths;
    }

    private static void Narrow(List<Element> children, float[] widths, float room)
    {
        var lack = widths.Sum() - room;
        var able = Enumerable.Range(0, widths.Length).Where(i => widths[i] > 0 && children[i].CanBeNarrower).ToList();
        var total = able.Sum(i => widths[i]);
        // The growing children may already have given up enough.
        if (lack <= 0) return;
        // Each gives in proportion to its width: for 100 and 200 in a room of 240 the lack is 60
        // of 300, so both keep 0.8 and get 80 and 160.
        foreach (var i in able) widths[i] *= Math.Max(0, 1 - lack / total);
    }
}
