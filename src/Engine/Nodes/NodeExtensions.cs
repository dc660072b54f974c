namespace Quendrix.Engine.Nodes;

public static class NodeExtensions
{
    /// <summary>Null for a node that was destroyed, so that a kept reference reads as missing.</summary>
    public static T? OrNull<T>(this T? node) where T : Node => node is { IsDestroyed: false } ? node : null;
}
