namespace Quendrix.Engine.Nodes;

/// <summary>A shown node that is told when the program is about to end.</summary>
public interface IQuitAware
{
    void Quitting();
}
