namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>What a step is about, and how that is shown.</summary>
/// <param name="IsDark">All else goes dark.</param>
/// <param name="IsBlack">Nothing can be seen, as between two places.</param>
internal sealed record Spotlight(
    string[] Targets, bool IsDark = true, HoleShape Shape = HoleShape.Frame, Gesture Gesture = Gesture.Do, bool IsBlack = false);
