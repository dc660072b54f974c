using System.Numerics;
using SkiaSharp;

namespace Quendrix.Engine.Solids;

/// <summary>Bodies to be built from boxes, prisms and single facets, as a model is from card.</summary>
public sealed class Solid
{
    private readonly List<Facet> facets = [];

    public IReadOnlyList<Facet> Facets => facets;

    /// <summary>Where what is added next stands, and how it is turned.</summary>
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    /// <summary>Adds a flat convex piece that faces a direction, however its corners go round.</summary>
    public void Face(SKColor color, Vector3 towards, params ReadOnlySpan<Vector3> corners) => Add(color, towards, false, corners);

    /// <summary>Adds a flat convex piece that shines by itself.</summary>
    public void Lamp(SKColor color, Vector3 towards, params ReadOnlySpan<Vector3> corners) => Add(color, towards, true, corners);

    /// <summary>Adds an upright body over a convex plan.</summary>
    /// <param name="bevel">How far the upper edge is cut off: it catches the light.</param>
    public void Prism(ReadOnlySpan<Vector2> plan, float bottom, float top, SKColor walls, SKColor roof, float bevel = 0)
    {
        var middle = Vector2.Zero;
        foreach (var corner in plan) middle += corner / plan.Length;
        var upper = new Vector3[plan.Length];
        for (var i = 0; i < plan.Length; i++)
        {
            var inwards = middle - plan[i];
            var inner = plan[i] + inwards * Math.Min(1, bevel * 1.414f / Math.Max(0.01f, inwards.Length()));
            upper[i] = new Vector3(inner.X, top, inner.Y);
        }
        for (var i = 0; i < plan.Length; i++)
        {
            var next = (i + 1) % plan.Length;
            var (a, b) = (plan[i], plan[next]);
            var outwards = new Vector3((a.X + b.X) / 2 - middle.X, 0, (a.Y + b.Y) / 2 - middle.Y);
            var (a1, b1) = (new Vector3(a.X, top - bevel, a.Y), new Vector3(b.X, top - bevel, b.Y));
            Face(walls, outwards, new Vector3(a.X, bottom, a.Y), a1, b1, new Vector3(b.X, bottom, b.Y));
            if (bevel > 0) Face(roof, outwards + Vector3.UnitY, a1, upper[i], upper[next], b1);
        }
        Face(roof, Vector3.UnitY, upper);
    }

    /// <summary>Adds a box by its middle, width (x), depth (z), and from where to where it reaches.</summary>
    public void Box(float x, float z, float width, float depth, float bottom, float top, SKColor walls, SKColor? roof = null, float bevel = 0)
    {
        var (w, d) = (width / 2, depth / 2);
        Prism([new(x - w, z - d), new(x - w, z + d), new(x + w, z + d), new(x + w, z - d)], bottom, top, walls, roof ?? walls, bevel);
    }

    /// <summary>Adds a beam with a square section between two points.</summary>
    public void Beam(Vector3 from, Vector3 to, float thickness, SKColor color)
    {
        var along = Vector3.Normalize(to - from);
        var side = Vector3.Normalize(Vector3.Cross(along, Math.Abs(along.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY)) * thickness / 2;
        var over = Vector3.Cross(along, side);
        ReadOnlySpan<Vector3> edges = [side + over, side - over, -side - over, -side + over];
        for (var i = 0; i < 4; i++)
        {
            var (a, b) = (edges[i], edges[(i + 1) % 4]);
            Face(color, a + b, from + a, from + b, to + b, to + a);
        }
        Face(color, along, to + edges[0], to + edges[1], to + edges[2], to + edges[3]);
    }

    private void Add(SKColor color, Vector3 towards, bool shines, ReadOnlySpan<Vector3> corners)
    {
        var placed = new Vector3[corners.Length];
        for (var i = 0; i < corners.Length; i++) placed[i] = Vector3.Transform(corners[i], Place);
        var facet = new Facet(placed, color, shines);
        if (Vector3.Dot(facet.Normal, Vector3.TransformNormal(towards, Place)) < 0)
        {
            Array.Reverse(placed);
            facet = new Facet(placed, color, shines);
        }
        if (float.IsFinite(facet.Normal.X)) facets.Add(facet);
    }
}
