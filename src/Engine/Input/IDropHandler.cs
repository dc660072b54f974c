namespace Quendrix.Engine.Input;

/// <summary>An element on which something can be dropped. It is told before the dragged one is released.</summary>
public interface IDropHandler
{
    void Dropped(PointerEvent pointer);
}
