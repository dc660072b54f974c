namespace Quendrix.Engine.Input;

/// <summary>An element that follows the button: pressed on it, and released anywhere after that.</summary>
public interface IPressHandler
{
    void Pressed(PointerEvent pointer);

    void Released(PointerEvent pointer);
}
