namespace Quendrix.Engine.Motion;

/// <summary>The curves behind <see cref="EaseType"/>: from progress in time to progress in value.</summary>
public static class Easing
{
    private const float Overshoot = 1.70158f;

    /// <summary>The "in" curve of each family, in the order of <see cref="EaseType"/>; "out" and "in-out" are mirrored from it.</summary>
    private static readonly Func<float, float>[] Families =
    [
        t => t * t,
        t => t * t * t,
        t => t * t * t * t,
        t => t * t * t * t * t,
        t => 1 - MathF.Cos(t * MathF.PI / 2),
        t => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        t => 1 - MathF.Sqrt(1 - t * t),
        BounceIn,
        t => t * t * ((Overshoot + 1) * t - Overshoot),
        t => t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * 2 * MathF.PI / 0.3f),
    ];

    public static float Apply(EaseType ease, float time)
    {
        var t = Math.Clamp(time, 0, 1);
        return ease switch
        {
            EaseType.linear => t,
            EaseType.spring => Spring(t),
            EaseType.punch => Punch(t),
            < EaseType.linear => Shape((int)ease % 3, Families[(int)ease / 3], t),
            _ => Shape(((int)ease - 23) % 3, Families[((int)ease - 23) / 3 + 7], t),
        };
    }

    private static float Shape(int direction, Func<float, float> curve, float t) => direction switch
    {
        0 => curve(t),
        1 => 1 - curve(1 - t),
        _ when t < 0.5f => curve(2 * t) / 2,
        _ => 1 - curve(2 - 2 * t) / 2,
    };

    private static float BounceIn(float t)
    {
        var u = 1 - t;
        const float n = 7.5625f, d = 2.75f;
        return 1 - u switch
        {
            < 1 / d => n * u * u,
            < 2 / d => n * (u -= 1.5f / d) * u + 0.75f,
            < 2.5f / d => n * (u -= 2.25f / d) * u + 0.9375f,
            _ => n * (u -= 2.625f / d) * u + 0.984375f,
        };
    }

    /// <summary>Swings past the end and settles there.</summary>
    private static float Spring(float t) => 1 - MathF.Cos(t * MathF.PI * 4.5f) * MathF.Exp(-5 * t) * (1 - t);

    /// <summary>Starts and ends at zero: a swing around the present value that dies down.</summary>
    private static float Punch(float t) =>
        t is <= 0 or >= 1 ? 0 : MathF.Pow(2, -10 * t) * MathF.Sin(t * 2 * MathF.PI / 0.3f);
}
