using Quendrix.Engine.Motion;

namespace Quendrix.Game.Live.Field;

/// <summary>One rise or fall of the ball.</summary>
public readonly record struct BallHop(float From, float To, float Seconds, EaseType Ease)
{
    public float HeightAt(float seconds) => Seconds > 0 ? float.Lerp(From, To, Easing.Apply(Ease, seconds / Seconds)) : To;
}
