using System.Numerics;
using SkiaSharp;

namespace Quendrix.Engine.Solids;

/// <summary>The sun, and the light that comes from the sky above and from the grass below.</summary>
public static class Daylight
{
    private const float Gamma = 2.2f;

    /// <summary>Brighter light than this is rolled off, so that white walls keep their shape.</summary>
    private const float Soft = 0.7f;

    private static readonly Vector3 Sun = new Vector3(1, 0.90f, 0.74f) * 0.98f;
    private static readonly Vector3 Above = new Vector3(0.80f, 0.93f, 1) * 0.50f;
    private static readonly Vector3 Below = new Vector3(0.62f, 0.80f, 0.60f) * 0.26f;

    /// <summary>Where the sun stands.</summary>
    public static Vector3 TowardsSun { get; } = Vector3.Normalize(new Vector3(-0.62f, 0.80f, -0.30f));

    /// <summary>The colour that a surface shows, from 0 to 255.</summary>
    /// <param name="sun">The share of the sun that reaches it.</param>
    /// <param name="sky">The share of the sky that it sees.</param>
    public static Vector3 Light(SKColor color, Vector3 normal, float sun = 1, float sky = 1)
    {
        var own = new Vector3(Linear(color.Red), Linear(color.Green), Linear(color.Blue));
        var light = Sun * (sun * Math.Max(0, Vector3.Dot(normal, TowardsSun)))
            + Vector3.Lerp(Below, Above, normal.Y / 2 + 0.5f) * (0.25f + 0.75f * sky);
        var lit = own * light;
        return new Vector3(Shown(lit.X), Shown(lit.Y), Shown(lit.Z));
    }

    public static Vector3 Plain(SKColor color) => new(color.Red, color.Green, color.Blue);

    private static float Linear(byte channel) => MathF.Pow(channel / 255f, Gamma);

    private static float Shown(float light)
    {
        if (light > Soft) light = Soft + (1 - Soft) * (1 - MathF.Exp((Soft - light) / (1 - Soft)));
        return 255 * MathF.Pow(light, 1 / Gamma);
    }
}
