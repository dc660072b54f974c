using Quendrix.Model.Fixtures;

namespace Quendrix.Model.Live;

/// <summary>Where everybody and the ball were while one ball was played.</summary>
public struct BallVisualizationData
{
    public MatchTimeLine Timeline;
    public List<VisualizationData> Visualization;
}
