namespace Quendrix.Engine.Input;

/// <summary>An element that offers more than a click does to whoever presses the right button on it.</summary>
public interface IMenuHandler
{
    void MenuAsked(PointerEvent pointer);
}
