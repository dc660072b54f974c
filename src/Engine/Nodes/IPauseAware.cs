namespace Quendrix.Engine.Nodes;

/// <summary>A shown node that is told when the program is paused (its window minimised) and when it goes on.</summary>
public interface IPauseAware
{
    void PauseChanged(bool paused);
}
