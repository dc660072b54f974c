using System.Numerics;

namespace Quendrix.Game.Live.Field.Timelines;

internal static class BallPath
{
    /// <summary>How much of the way lies behind a ball that passes a point, or the nearest to it.</summary>
    public static float ShareUntil(Vector2 point, Vector2 start, Vector2 target)
    {
        var way = target - start;
        return way == Vector2.Zero ? 1 : Math.Clamp(Vector2.Dot(point - start, way) / way.LengthSquared(), 0, 1);
    }
}
