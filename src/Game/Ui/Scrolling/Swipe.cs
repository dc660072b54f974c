using Quendrix.Engine;

namespace Quendrix.Game.Ui.Scrolling;

/// <summary>A drag from its start on. A short quick one means as much as a long one.</summary>
internal readonly record struct Swipe(float Start)
{
    private const double fastSwipeThresholdTime = 0.3;
    private const float fastSwipeThresholdDistance = 100;

    private readonly double startTime = Stage.Current.GameSeconds;

    /// <summary>It ends now and was a quick one.</summary>
    /// <returns>-1 or 1 for the way that it went, else 0.</returns>
    public int DirectionAt(float end) =>
        Stage.Current.GameSeconds - startTime < fastSwipeThresholdTime && Math.Abs(end - Start) > fastSwipeThresholdDistance
            ? Math.Sign(end - Start)
            : 0;
}
