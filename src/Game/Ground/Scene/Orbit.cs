using System.Numerics;
using Quendrix.Engine.Solids;

namespace Quendrix.Game.Ground.Scene;

/// <summary>How the camera stands to what it looks at, always from the same height of the sky.</summary>
/// <param name="Angle">How far it went round, in degrees, like a clock's hand seen from above.</param>
/// <param name="Center">Where the target is on the screen, in UI units from the upper left.</param>
internal readonly record struct Orbit(Vector3 Target, float Distance, float Angle, Vector2 Center)
{
    private const float FieldOfView = 24;
    private const float Down = 38;

    /// <summary>At first it stands a little to the east of south, which shows two sides of each building.</summary>
    private const float Start = -12;

    public Camera Camera
    {
        get
        {
            var (down, angle) = (float.DegreesToRadians(Down), float.DegreesToRadians(Start + Angle));
            var back = new Vector3(-MathF.Sin(angle) * MathF.Cos(down), MathF.Sin(down), -MathF.Cos(angle) * MathF.Cos(down));
            return new Camera(Target + back * Distance, Target, FieldOfView);
        }
    }

    /// <summary>On the way it keeps its height over the ground, and takes the shorter way round.</summary>
    public static Orbit Between(Orbit from, Orbit to, float progress)
    {
        var turn = MathF.IEEERemainder(to.Angle - from.Angle, 360);
        return new Orbit(Vector3.Lerp(from.Target, to.Target, progress), float.Lerp(from.Distance, to.Distance, progress),
            to.Angle - turn * (1 - progress), Vector2.Lerp(from.Center, to.Center, progress));
    }
}
