using Quendrix.Model.Fixtures;

namespace Quendrix.Model.Live;

public sealed class LiveOverData(MatchTimeLine timeline)
{
    /// <summary>With ball number 0.</summary>
    public MatchTimeLine Timeline => timeline;

    public List<LiveBallData> Balls { get; } = [];

    /// <summary>Who stands where, see <see cref="LiveMatch2DAnimationData.SetLineUpsString"/>; null when the server didn't say.</summary>
    public string? lineUpString { get; set; }

    public LiveBallData GetOrAddLiveBallData(int ball)
    {
        if (Balls.FindLast(known => known.Timeline.Ball == ball) is { } found) return found;
        Balls.Add(found = new LiveBallData(timeline with { Ball = ball }));
        return found;
    }
}
