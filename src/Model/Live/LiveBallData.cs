using Quendrix.Model.Fixtures;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

/// <summary>A ball with all that happened on it, wides and no-balls before it included.</summary>
public sealed class LiveBallData(MatchTimeLine timeline)
{
    public MatchTimeLine Timeline => timeline;

    /// <summary>With extras.</summary>
    public int Runs => Actions.Sum(static action => action.Runs);

    /// <summary>Worth seeing on the field.</summary>
    public bool Show { get; set; }

    /// <summary>In the order in which they happened.</summary>
    public List<LiveActionData> Actions { get; } = [];

    /// <summary>How a batsman got out; null when nobody did.</summary>
    public LiveActionData? Out => Actions.Find(static action => action.IsOut);

    public IEnumerable<LiveActionData> IllegalDeliveries =>
        Actions.Where(static action => action.EventID is Event.ILLEGAL_BOWLED_BALL_WD or Event.ILLEGAL_BOWLED_BALL_NB);

    public bool HasAction(Event type) => GetAction(type) is not null;

    /// <summary>The first of this kind.</summary>
    public LiveActionData? GetAction(Event type) => Actions.Find(action => action.EventID == type);
}
