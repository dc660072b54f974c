namespace Quendrix.Engine.Layout;

/// <summary>Lines up the active children of an element. Slots are measured from its upper left corner, y down.</summary>
public abstract record Flow
{
    public Insets Padding { get; init; }

    public float Spacing { get; init; }

    internal abstract float MeasureWidth(Element parent);

    internal abstract float MeasureHeight(Element parent, float width);

    internal abstract void Arrange(Element parent, System.Numerics.Vector2 size);

    protected static List<Element> ChildrenOf(Element parent)
    {
        var found = new List<Element>(parent.Children.Count);
        foreach (var child in parent.Children)
            if (child is Element { Active: true, InFlow: true } element) found.Add(element);
        return found;
    }

    protected internal static float Offset(Align align, float spare) => align switch
    {
        Align.Center => spare / 2,
        Align.End => spare,
        _ => 0,
    };
}
