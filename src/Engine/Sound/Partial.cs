namespace Quendrix.Engine.Sound;

/// <summary>One pure tone within a sound.</summary>
/// <param name="Ratio">Its pitch as a multiple of the note's.</param>
/// <param name="Decay">Seconds in which it fades to a thousandth; without it the tone stays.</param>
public readonly record struct Partial(float Ratio, float Level, float Decay = float.PositiveInfinity);
