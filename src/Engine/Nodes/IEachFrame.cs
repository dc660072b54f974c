namespace Quendrix.Engine.Nodes;

/// <summary>A node that does something in each frame while it is shown.</summary>
public interface IEachFrame
{
    void EachFrame(float seconds);
}
