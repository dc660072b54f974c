using System.Numerics;

namespace Quendrix.Engine.Input;

/// <summary>An element that can be dragged, or that scrolls by dragging.</summary>
public interface IDragHandler
{
    /// <summary>
    /// It is carried to another place, as a player out of a list. Held for a moment it is picked up; a quick movement picks it up only
    /// where nothing around it scrolls that way.
    /// </summary>
    bool IsCarried => false;

    /// <summary>It was pressed where it is made to be held: any movement picks it up.</summary>
    bool IsGripped => false;

    /// <summary>False: a drag that begins like this isn't for it, but for the next one around it.</summary>
    /// <param name="movement">So far, in UI units. Zero for what is picked up.</param>
    bool TakesDrag(Vector2 movement) => true;

    /// <summary>Pressed, and not moved far enough yet to be a drag. All that could take one are told.</summary>
    void DragPossible(PointerEvent pointer)
    {
    }

    void DragStarted(PointerEvent pointer)
    {
    }

    void Dragged(PointerEvent pointer)
    {
    }

    void DragEnded(PointerEvent pointer)
    {
    }
}
