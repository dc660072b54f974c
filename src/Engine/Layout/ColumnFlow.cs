using System.Numerics;

namespace Quendrix.Engine.Layout;

/// <summary>Children below each other. Those with <see cref="Element.Grow"/> share the spare height.</summary>
public sealed record ColumnFlow : Flow
{
    public Align Horizontal { get; init; } = Align.Stretch;

    /// <summary>Where the children stand when nobody takes the spare height.</summary>
    public Align Vertical { get; init; }

    internal override float MeasureWidth(Element parent) =>
        Padding.Width + ChildrenOf(parent).Select(static child => child.WantedWidth).DefaultIfEmpty().Max();

    internal override float MeasureHeight(Element parent, float width)
    {
        var children = ChildrenOf(parent);
        return Padding.Height + Gaps(children) + children.Sum(child => child.WantedHeight(WidthOf(child, width)));
    }

    internal override void Arrange(Element parent, Vector2 size)
    {
        var children = ChildrenOf(parent);
        var heights = children.ConvertAll(child => child.WantedHeight(WidthOf(child, size.X)));
        var (spare, shares) = (size.Y - Padding.Height - Gaps(children) - heights.Sum(), children.Sum(static child => child.Grow));
        var y = Padding.Top + (shares > 0 ? 0 : Offset(Vertical, spare));
        for (var i = 0; i < children.Count; i++)
        {
            var width = WidthOf(children[i], size.X);
            var height = shares > 0 ? Math.Max(0, heights[i] + spare * children[i].Grow / shares) : heights[i];
            children[i].GiveSlot(new Rect(Padding.Left + Offset(Horizontal, size.X - Padding.Width - width), y, width, height));
            y += height + Spacing;
        }
    }

    private float Gaps(List<Element> children) => Spacing * Math.Max(0, children.Count - 1);

    /// <summary>A child with a width of its own keeps it, also where the others are stretched.</summary>
    private float WidthOf(Element child, float width)
    {
        var room = width - Padding.Width;
        if (!float.IsNaN(child.Width)) return child.Width;
        return Horizontal == Align.Stretch ? room : Math.Min(room, child.ContentWidth);
    }
}
