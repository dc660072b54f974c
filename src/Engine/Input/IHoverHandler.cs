namespace Quendrix.Engine.Input;

/// <summary>An element that is told when the pointer comes and goes, also while something is dragged over it.</summary>
public interface IHoverHandler
{
    void PointerEntered(PointerEvent pointer);

    void PointerExited(PointerEvent pointer);
}
