namespace Quendrix.Engine.Widgets;

/// <summary>An element that shows one item of a <see cref="ListView{T}"/>, and later others.</summary>
public interface IListRow<in T>
{
    void Show(T item, int index);
}
