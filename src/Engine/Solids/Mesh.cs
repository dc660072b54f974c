using System.Numerics;

namespace Quendrix.Engine.Solids;

/// <summary>Facets with their light, laid out so that many can be brought onto the screen at once.</summary>
public sealed class Mesh
{
    /// <summary>Corners are worked out so many at a time.</summary>
    internal const int Lanes = 8;

    internal readonly float[] X;
    internal readonly float[] Y;
    internal readonly float[] Z;
    internal readonly MeshFace[] Faces;

    /// <param name="colors">For each facet the colours at its corners, from 0 to 255.</param>
    public Mesh(IReadOnlyList<Facet> facets, IReadOnlyList<Vector3[]>? colors)
    {
        var count = facets.Sum(static facet => facet.Corners.Length);
        var room = (count + Lanes - 1) / Lanes * Lanes;
        (X, Y, Z, Faces) = (new float[room], new float[room], new float[room], new MeshFace[facets.Count]);
        var next = 0;
        for (var i = 0; i < facets.Count; i++)
        {
            Faces[i] = new MeshFace(next, facets[i], colors?[i]);
            foreach (var corner in facets[i].Corners) (X[next], Y[next], Z[next++]) = (corner.X, corner.Y, corner.Z);
        }
        Bounds = Box.Around(facets.SelectMany(static facet => facet.Corners));
    }

    /// <summary>Only the shape, for what casts shadows.</summary>
    public Mesh(IReadOnlyList<Facet> facets) : this(facets, null)
    {
    }

    public Box Bounds { get; }
}
