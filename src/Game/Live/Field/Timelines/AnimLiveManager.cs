using Quendrix.Engine;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>Plays what was written for one ball: everything that moves has a timeline, and all follow one clock.</summary>
public sealed class AnimLiveManager
{
    private readonly List<AnimLiveTimeline> timelines = [];
    private readonly List<(LiveEventName Name, float Start, float End)> eventPeriods = [];
    private readonly List<(MatchRecordEvent.Event Event, float Start)> scenarioPeriods = [];
    private float totalDuration;
    private bool isFirstFrame;

    public AnimLiveStatus CurrentStatus { get; private set; }

    /// <summary>In seconds.</summary>
    public float CurrentTime { get; private set; }

    public float FrameSeconds { get; private set; }

    /// <summary>The ball went for four or six: nobody runs after it any more.</summary>
    public bool IsScored { get; private set; }

    /// <summary>Told of each event of the match when the animation comes to it.</summary>
    public Action<MatchRecordEvent.Event>? EventReached { get; set; }

    public AnimLiveTimeline AddTimeline()
    {
        var timeline = new AnimLiveTimeline();
        timelines.Add(timeline);
        return timeline;
    }

    public void RegisterEventPeriod(LiveEventName name, float startTime, float endTime) => eventPeriods.Add((name, startTime, endTime));

    public void RegisterScenarioPeriod(MatchRecordEvent.Event scenarioName, float startTime) =>
        scenarioPeriods.Add((scenarioName, startTime));

    public bool IsIn(LiveEventName name) =>
        eventPeriods.Exists(period => period.Name == name && period.Start <= CurrentTime && CurrentTime <= period.End);

    public float GetTotalDuration() => timelines.Select(static timeline => timeline.EndTime).DefaultIfEmpty().Max();

    /// <param name="from">What comes before is passed over.</param>
    public void Play(float from = 0)
    {
        if (CurrentStatus == AnimLiveStatus.Playing)
        {
            Log.Warning("AnimLiveManager: already playing, do not call Play() again.");
            return;
        }
        totalDuration = GetTotalDuration();
        (CurrentTime, isFirstFrame) = (from, true);
        CurrentStatus = AnimLiveStatus.Playing;
    }

    /// <summary>Ends the playing wherever it is, and forgets the ball.</summary>
    public void ClearAll()
    {
        timelines.Clear();
        eventPeriods.Clear();
        scenarioPeriods.Clear();
        CurrentTime = 0;
        IsScored = false;
        CurrentStatus = AnimLiveStatus.NotStarted;
    }

    /// <summary>The first frame shows the very beginning and the last one the very end.</summary>
    public void EachFrame(float seconds)
    {
        if (CurrentStatus != AnimLiveStatus.Playing) return;
        FrameSeconds = isFirstFrame ? 0 : seconds;
        isFirstFrame = false;
        CurrentTime = Math.Min(CurrentTime + FrameSeconds, totalDuration);
        TellEvents();
        foreach (var timeline in timelines) timeline.UpdateTime(this);
        if (CurrentTime >= totalDuration) CurrentStatus = AnimLiveStatus.NotStarted;
    }

    private void TellEvents()
    {
        foreach (var (reached, start) in scenarioPeriods.Where(period => period.Start <= CurrentTime).ToArray())
        {
            scenarioPeriods.Remove((reached, start));
            IsScored |= reached is MatchRecordEvent.Event.BALL_HIT_BOUNDARY or MatchRecordEvent.Event.BALL_OUT_OF_FIELD;
            EventReached?.Invoke(reached);
        }
    }
}
