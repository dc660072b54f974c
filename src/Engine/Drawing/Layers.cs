using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Drawing;

/// <summary>Splits the tree into what is drawn in tree order and the elements that are lifted out of it by their own order.</summary>
internal static class Layers
{
    /// <summary>The lowest first.</summary>
    public static IReadOnlyList<Element> Of(IEnumerable<Element> roots)
    {
        var layers = new List<Element>();
        var lifted = new List<Element>();
        foreach (var root in roots)
        {
            if (!root.Active) continue;
            layers.Add(root);
            Collect(root, lifted);
        }
        layers.AddRange(lifted.OrderBy(static element => element.Order));
        return layers;
    }

    private static void Collect(Node parent, List<Element> lifted)
    {
        for (var i = 0; i < parent.Children.Count; i++)
        {
            var child = parent.Children[i];
            if (!child.Active) continue;
            if (child is Element { Order: not null } element) lifted.Add(element);
            Collect(child, lifted);
        }
    }
}
