using System.Numerics;
using Quendrix.Engine.Layout;

namespace Quendrix.Game.Core;

/// <summary>Cubic curves that icons fly along and lines are laid on.</summary>
public static class BezierCurve
{
    public static Vector2 GetPoint(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, float t)
    {
        var rest = 1 - t;
        return rest * rest * rest * p0 + 3 * rest * rest * t * p1 + 3 * rest * t * t * p2 + t * t * t * p3;
    }

    /// <summary>Places an element on the curve and turns it towards the point that is a step further.</summary>
    public static void GetPoint(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, float t, float step, Element rect)
    {
        rect.Position = GetPoint(p0, p1, p2, p3, t);
        var way = GetPoint(p0, p1, p2, p3, t + step) - rect.Position;
        rect.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
