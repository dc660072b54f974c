using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Input;

/// <summary>Finds the topmost element at a point, in the reverse of the order in which elements are drawn.</summary>
internal static class HitTest
{
    public static Element? Topmost(IReadOnlyList<Element> layers, Vector2 world)
    {
        for (var i = layers.Count - 1; i >= 0; i--)
            if (!IsIgnored(layers[i]) && Find(layers[i], world) is { } found) return found;
        return null;
    }

    private static bool IsIgnored(Element layer)
    {
        for (var element = layer.ParentElement; element is not null; element = element.ParentElement)
            if (element.IgnoresPointer) return true;
        return false;
    }

    private static Element? Find(Element element, Vector2 world)
    {
        if (element.IgnoresPointer || element.ClipsChildren && !element.ContainsWorldPoint(world)) return null;
        if (FindBelow(element, world) is { } found) return found;
        return element is { CatchesPointer: true, Painted: true } && element.ContainsWorldPoint(world) ? element : null;
    }

    private static Element? FindBelow(Node parent, Vector2 world)
    {
        for (var i = parent.Children.Count - 1; i >= 0; i--)
        {
            var child = parent.Children[i];
            if (!child.Active || child is Element { Order: not null }) continue;
            var found = child is Element element ? Find(element, world) : FindBelow(child, world);
            if (found is not null) return found;
        }
        return null;
    }
}
