using System.Numerics;

namespace Quendrix.Engine.Solids;

/// <summary>A facet of a mesh. Its colour changes evenly across it, so that three corners say all.</summary>
internal readonly struct MeshFace
{
    /// <summary>A difference in colour that nobody sees, which spares blending.</summary>
    private const float Flat = 5;

    public readonly int First;
    public readonly int Count;
    public readonly Vector3 Normal;
    public readonly float Offset;
    public readonly bool IsBlended;
    public readonly Vector3 Color;
    public readonly Vector3 Color1;
    public readonly Vector3 Color2;

    public MeshFace(int first, Facet facet, Vector3[]? colors)
    {
        (First, Count) = (first, facet.Corners.Length);
        Normal = facet.Normal;
        Offset = Vector3.Dot(Normal, facet.Middle);
        if (colors is null) return;
        var corners = facet.Corners;
        var middle = facet.Middle;
        var mean = Vector3.Zero;
        foreach (var color in colors) mean += color / colors.Length;
        var (s, t) = Slope(corners, colors, middle, mean);
        var spread = 0f;
        var share = 1f;
        foreach (var corner in corners)
        {
            var change = At(corner) - mean;
            spread = Math.Max(spread, Vector3.Abs(change).Length());
            for (var i = 0; i < 3; i++)
            {
                var room = change[i] > 0 ? 254 - mean[i] : mean[i] - 1;
                if (Math.Abs(change[i]) > room) share = Math.Min(share, Math.Max(0, room) / Math.Abs(change[i]));
            }
        }
        IsBlended = spread * share > Flat;
        Color = IsBlended ? mean + (At(corners[0]) - mean) * share : mean;
        Color1 = mean + (At(corners[Second]) - mean) * share;
        Color2 = mean + (At(corners[Third]) - mean) * share;

        Vector3 At(Vector3 corner) => mean + Slopes(corner - middle, s, t, facet);
    }

    /// <summary>The corners, counted from the first, that <see cref="Color1"/> and <see cref="Color2"/> belong to.</summary>
    public int Second => Count / 3 is 0 ? 1 : Math.Max(1, Count / 3);

    public int Third => Math.Max(2, 2 * Count / 3);

    private static Vector3 Slopes(Vector3 way, Vector3 s, Vector3 t, Facet facet)
    {
        var (along, across) = Axes(facet.Corners);
        return s * Vector3.Dot(way, along) + t * Vector3.Dot(way, across);
    }

    private static (Vector3 Along, Vector3 Across) Axes(Vector3[] corners)
    {
        var along = Vector3.Normalize(corners[1] - corners[0]);
        var other = corners[^1] - corners[0];
        return (along, Vector3.Normalize(other - along * Vector3.Dot(other, along)));
    }

    /// <summary>The even change of colour that comes nearest to what the corners have.</summary>
    private static (Vector3 S, Vector3 T) Slope(Vector3[] corners, Vector3[] colors, Vector3 middle, Vector3 mean)
    {
        var (along, across) = Axes(corners);
        float ss = 0, st = 0, tt = 0;
        Vector3 cs = default, ct = default;
        for (var i = 0; i < corners.Length; i++)
        {
            var way = corners[i] - middle;
            var (s, t) = (Vector3.Dot(way, along), Vector3.Dot(way, across));
            (ss, st, tt) = (ss + s * s, st + s * t, tt + t * t);
            (cs, ct) = (cs + (colors[i] - mean) * s, ct + (colors[i] - mean) * t);
        }
        var size = ss * tt - st * st;
        return size < 1e-6f ? default : ((cs * tt - ct * st) / size, (ct * ss - cs * st) / size);
    }
}
