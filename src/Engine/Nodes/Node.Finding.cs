namespace Quendrix.Engine.Nodes;

public partial class Node
{
    /// <summary>All nodes below this one, depth first, parents before children.</summary>
    public IEnumerable<Node> Descendants(bool includeHidden = true)
    {
        foreach (var child in children.ToArray())
        {
            if (!includeHidden && !child.Active) continue;
            yield return child;
            foreach (var node in child.Descendants(includeHidden)) yield return node;
        }
    }

    public IEnumerable<T> All<T>(bool includeHidden = true) => Descendants(includeHidden).OfType<T>();

    /// <summary>The first node of a type below this one.</summary>
    public T? First<T>(bool includeHidden = true) where T : class => All<T>(includeHidden).FirstOrDefault();

    /// <summary>This node or the nearest one above it of a type.</summary>
    public T? Nearest<T>() where T : class
    {
        for (var node = this; node is not null; node = node.Parent)
            if (node is T found) return found;
        return null;
    }

    /// <summary>The first node below with this name, at any depth.</summary>
    public Node? Find(string name) => Descendants().FirstOrDefault(node => node.Name == name);

    public bool IsBelow(Node other)
    {
        for (var node = this; node is not null; node = node.Parent)
            if (node == other) return true;
        return false;
    }
}
