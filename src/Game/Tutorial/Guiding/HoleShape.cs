namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>
/// How what is lit stands out of the dark: in a frame, in a ring for what is small and round, or as the picture that it is.
/// </summary>
internal enum HoleShape { Frame, Circle, Picture }
