namespace Quendrix.Engine.Input;

/// <summary>An element that can be dragged, or that scrolls by dragging.</summary>
public interface IDragHandler
{
    /// <summary>Pressed, and not moved far enough yet to be a drag.</summary>
    void DragPossible(PointerEvent pointer)
    {
    }

    void DragStarted(PointerEvent pointer);

    void Dragged(PointerEvent pointer);

    void DragEnded(PointerEvent pointer);
}
