using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;

namespace Quendrix.Game.Startup;

/// <summary>Measures how long each part of the game's start takes, when a developer has asked for it.</summary>
public sealed class TimeCapturingHelper : Singleton<TimeCapturingHelper>, IEachFrame
{
    private const string RecordKey = "RecordLoadTimeSegment";

    private readonly List<CaptureSegment> segments = [];
    private bool isMeasuring;
    private string? current;
    private DateTimeOffset began;

    /// <summary>Those that are over.</summary>
    public IReadOnlyList<CaptureSegment> Segments => segments;

    public TimeSpan TotalDuration => segments.Aggregate(TimeSpan.Zero, static (sum, segment) => sum + segment.Duration);

    /// <summary>For the next start alone.</summary>
    public static void RecordNextStart() => Stage.Current.Services.Preferences.Set(RecordKey, "yes");

    public static void RecordIfAsked(string first)
    {
        var preferences = Stage.Current.Services.Preferences;
        if (preferences.GetText(RecordKey).Length == 0) return;
        preferences.Set(RecordKey, "");
        Instance.isMeasuring = true;
        Instance.StartCapture(first);
    }

    /// <summary>Each part ends the one before. Unless somebody measures, nothing happens.</summary>
    public static void Begin(string part)
    {
        if (!HasInstance || !Instance.isMeasuring) return;
        Instance.StopCapture();
        Instance.StartCapture(part);
    }

    /// <summary>The start is over in the main scene. Where a newcomer begins to play, it goes on when he founds his club.</summary>
    public void EachFrame(float seconds)
    {
        var scene = Stage!.Scenes.ActiveName;
        if (scene is LoadSceneManager.HOME or LoadSceneManager.TUTORIAL) StopCapture();
        if (scene == LoadSceneManager.HOME) isMeasuring = false;
    }

    private void StartCapture(string name) => (current, began) = (name, Stage!.Time.GetLocalNow());

    private void StopCapture()
    {
        if (current is not null) segments.Add(new CaptureSegment(current, began, Stage!.Time.GetLocalNow()));
        current = null;
    }

    public sealed record CaptureSegment(string Name, DateTimeOffset Began, DateTimeOffset Ended)
    {
        public TimeSpan Duration => Ended - Began;
    }
}
