namespace Quendrix.Engine.Input;

/// <summary>An element that is pressed and released without a drag between. Enter and the space bar click what has the focus.</summary>
public interface IClickHandler
{
    void Clicked(PointerEvent pointer);
}
