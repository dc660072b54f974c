using System.Numerics;

namespace Quendrix.Engine.Solids;

/// <summary>An upright box in space, for what can be pointed at.</summary>
public readonly record struct Box(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) / 2;

    public static Box Around(IEnumerable<Vector3> points) => points.Aggregate(
        new Box(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity)),
        static (box, point) => new Box(Vector3.Min(box.Min, point), Vector3.Max(box.Max, point)));

    /// <summary>How far a ray goes before it meets the box; null when it misses. From inside that is no way at all.</summary>
    public float? DistanceAlong(Vector3 from, Vector3 direction)
    {
        var (a, b) = ((Min - from) / direction, (Max - from) / direction);
        var (near, far) = (Vector3.Min(a, b), Vector3.Max(a, b));
        var enters = Math.Max(0, Math.Max(near.X, Math.Max(near.Y, near.Z)));
        return enters <= Math.Min(far.X, Math.Min(far.Y, far.Z)) ? enters : null;
    }
}
