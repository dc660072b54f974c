namespace Quendrix.Model.Live;

/// <summary>One movement or moment of a ball. Times are in seconds from the ball's start.</summary>
public struct VisualizationData
{
    public Guid ObjectID;
    public VisualizationEvent VisualEvent;
    public TempVector3 ObjectLocation;
    public TempVector3 TargetLocation;
    public float StartTime;
    public float Duration;
}
