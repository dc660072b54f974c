namespace Quendrix.Engine.Nodes;

/// <summary>
/// A shown node that is told when the program is paused (its window minimised, or the machine asleep) and when it goes on.
/// </summary>
public interface IPauseAware
{
    void PauseChanged(bool paused);
}
