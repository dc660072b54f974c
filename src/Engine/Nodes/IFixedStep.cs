namespace Quendrix.Engine.Nodes;

/// <summary>A node that does something 50 times a second while it is shown, whatever the frame rate.</summary>
public interface IFixedStep
{
    void FixedStep();
}
