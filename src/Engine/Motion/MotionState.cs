namespace Quendrix.Engine.Motion;

/// <summary>One state of a <see cref="StatePlayer"/>: how long it takes, and what its things look like on the way.</summary>
/// <param name="Pose">Called with the progress from 0 to 1, in each frame and once with exactly 1.</param>
public sealed record MotionState(string Name, float Seconds = 0, Action<float>? Pose = null)
{
    public EaseType Ease { get; init; } = EaseType.linear;

    /// <summary>Starts again at its end. Otherwise it stays there.</summary>
    public bool Loops { get; init; }

    /// <summary>What happens so many seconds after its start.</summary>
    public IReadOnlyList<(float At, Action Run)> Events { get; init; } = [];
}
