using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Core;

public static class TransformDeepChildExtension
{
    /// <summary>The first node of that name below. A direct child comes before those further down.</summary>
    public static Node? FindDeepChild(this Node aParent, string aName) =>
        aParent.Children.FirstOrDefault(child => child.Name == aName) ??
        aParent.Children.Select(child => child.FindDeepChild(aName)).FirstOrDefault(found => found is not null);
}
