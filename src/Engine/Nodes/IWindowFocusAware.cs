namespace Quendrix.Engine.Nodes;

/// <summary>A shown node that is told when the player turns to the game's window, and when to another one.</summary>
public interface IWindowFocusAware
{
    void WindowFocusChanged(bool focused);
}
