using System.Numerics;
using SkiaSharp;

namespace Quendrix.Engine.Solids;

/// <summary>A flat convex piece of a body's surface. Seen from outside, its corners go round like a clock's hand.</summary>
/// <param name="Shines">It has its own light, as a lamp, and takes none from sun and sky.</param>
public sealed record Facet(Vector3[] Corners, SKColor Color, bool Shines = false)
{
    /// <summary>Points outwards.</summary>
    public Vector3 Normal { get; } = NormalOf(Corners);

    public Vector3 Middle => Corners.Aggregate(static (sum, corner) => sum + corner) / Corners.Length;

    /// <summary>Holds for corners that aren't quite in one plane too.</summary>
    private static Vector3 NormalOf(Vector3[] corners)
    {
        var sum = Vector3.Zero;
        for (var i = 1; i + 1 < corners.Length; i++) sum += Vector3.Cross(corners[i] - corners[0], corners[i + 1] - corners[0]);
        return Vector3.Normalize(sum);
    }
}
