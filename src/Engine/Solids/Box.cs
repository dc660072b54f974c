using System.Numerics;

namespace Quendrix.Engine.Solids;

/// <summary>An upright box in space.</summary>
public readonly record struct Box(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) / 2;

    public static Box Around(IEnumerable<Vector3> points) => points.Aggregate(
        new Box(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity)),
        static (box, point) => new Box(Vector3.Min(box.Min, point), Vector3.Max(box.Max, point)));
}
