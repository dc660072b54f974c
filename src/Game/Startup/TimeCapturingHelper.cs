using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;

namespace Quendrix.Game.Startup;

/// <summary>Measures how long the game takes to start, scene by scene, when a developer has asked for it.</summary>
public sealed class TimeCapturingHelper : Singleton<TimeCapturingHelper>, IEachFrame
{
    private const string RecordKey = "RecordLoadTimeSegment";

    private readonly List<CaptureSegment> segments = [];
    private string? current;
    private long began;

    /// <summary>Those that are over.</summary>
    public IReadOnlyList<CaptureSegment> Segments => segments;

    public TimeSpan TotalDuration => segments.Aggregate(TimeSpan.Zero, static (sum, segment) => sum + segment.Duration);

    /// <summary>For the next start alone.</summary>
    public static void RecordNextStart() => Stage.Current.Services.Preferences.Set(RecordKey, "yes");

    public static void RecordIfAsked()
    {
        var preferences = Stage.Current.Services.Preferences;
        if (preferences.GetText(RecordKey).Length == 0) return;
        preferences.Set(RecordKey, "");
        Instance.StartCapture(Stage.Current.Scenes.ActiveName);
    }

    /// <summary>Each scene ends the one before. The main scene is where the start is over.</summary>
    public void EachFrame(float seconds)
    {
        var scene = Stage!.Scenes.ActiveName;
        if (current is null || scene == current) return;
        StopCapture();
        if (scene != LoadSceneManager.HOME) StartCapture(scene);
    }

    private void StartCapture(string name) => (current, began) = (name, Stage!.Time.GetTimestamp());

    private void StopCapture()
    {
        segments.Add(new CaptureSegment(current!, Stage!.Time.GetElapsedTime(began)));
        current = null;
    }

    public sealed record CaptureSegment(string Name, TimeSpan Duration);
}
