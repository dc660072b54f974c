using System.Numerics;
using static Quendrix.Game.Live.Field.Scenarios.Settings;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>Places by their direction from the middle and their share of the way to the rope.</summary>
internal static class FieldGeometry
{
    private static readonly Vector2 HalfField = new(FieldAreaSprite.width / 2, FieldAreaSprite.height / 2);

    /// <summary>0 to the right, 90 towards the keeper.</summary>
    public static float GetField2DAngleFromPosition(Vector2 position) => MathF.Atan2(position.Y, position.X) * 180 / MathF.PI;

    public static float GetDistanceAmount(Vector2 position) => (position / HalfField).Length();

    public static Vector2 GetFieldPos(float angleInDegree, float distanceAmount) =>
        FieldAreaSprite.GetBoundaryPosition(angleInDegree) * Math.Clamp(distanceAmount, 0, 1);

    /// <summary>As wide as asked for, and within the distances at which balls are caught.</summary>
    public static Range GetAdjustedDistanceAmount(float middleDistance, float rangeFromMiddle)
    {
        const float nearest = Generic.minDistanceAmountBallFallAfterHit, furthest = Generic.maxDistanceAmountBallFallAfterHit;
        if (middleDistance + rangeFromMiddle > furthest) return new Range(furthest - 2 * rangeFromMiddle, furthest);
        if (middleDistance - rangeFromMiddle < nearest) return new Range(nearest, nearest + 2 * rangeFromMiddle);
        return new Range(middleDistance - rangeFromMiddle, middleDistance + rangeFromMiddle);
    }

    /// <summary>The least distance of a point from the way between two others.</summary>
    public static float DistanceFromWay(Vector2 point, Vector2 start, Vector2 end)
    {
        var way = end - start;
        var share = way == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(point - start, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(point, start + way * share);
    }
}
