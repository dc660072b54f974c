using System.Collections;
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Widgets;

/// <summary>
/// Those who want to know when something happens. While they are told, any of them may add or remove others; that counts from the
/// next time on. One that fails stops nobody else. Written as <c>Clicked = { Save }</c> where a page is built.
/// </summary>
public sealed class Handlers<T> : IEnumerable<T> where T : Delegate
{
    private T[] handlers = [];

    public void Add(T handler) => handlers = [.. handlers, handler];

    public void Remove(T handler)
    {
        var index = Array.IndexOf(handlers, handler);
        if (index >= 0) handlers = [.. handlers[..index], .. handlers[(index + 1)..]];
    }

    public void Clear() => handlers = [];

    /// <param name="owner">Named in the log when a handler fails.</param>
    public void Tell(Node owner, Action<T> tell)
    {
        foreach (var handler in handlers) Stage.Guard(() => tell(handler), owner);
    }

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)handlers).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
