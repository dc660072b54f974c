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
        var mean = colors.Aggregate(static (sum, color) => sum + color) / colors.Length;
        var even = Even(facet, colors, mean);
        IsBlended = Array.Exists(even, color => (color - mean).Length() > Flat);
        Color = IsBlended ? even[0] : mean;
        (Color1, Color2) = (even[Second], even[Third]);
    }

    /// <summary>The corners, counted from the first, that <see cref="Color1"/> and <see cref="Color2"/> belong to.</summary>
    public int Second => Math.Max(1, Count / 3);

    public int Third => Math.Max(2, 2 * Count / 3);

    /// <summary>The corners' colours with an even change across the face, as near as possible to what they have.</summary>
    private static Vector3[] Even(Facet facet, Vector3[] colors, Vector3 mean)
    {
        var (corners, middle) = (facet.Corners, facet.Middle);
        var along = Vector3.Normalize(corners[1] - corners[0]);
        var across = Vector3.Cross(facet.Normal, along);
        var places = Array.ConvertAll(corners, corner => new Vector2(Vector3.Dot(corner - middle, along), Vector3.Dot(corner - middle, across)));
        float ss = 0, st = 0, tt = 0;
        Vector3 cs = default, ct = default;
        foreach (var (i, (s, t)) in places.Select(static place => (place.X, place.Y)).Index())
        {
            (ss, st, tt) = (ss + s * s, st + s * t, tt + t * t);
            (cs, ct) = (cs + (colors[i] - mean) * s, ct + (colors[i] - mean) * t);
        }
        var size = ss * tt - st * st;
        if (size < 1e-6f) return [.. colors.Select(_ => mean)];
        var (changeS, changeT) = ((cs * tt - ct * st) / size, (ct * ss - cs * st) / size);
        var changes = Array.ConvertAll(places, place => changeS * place.X + changeT * place.Y);
        var share = changes.Min(change => ShareThatFits(mean, change));
        return Array.ConvertAll(changes, change => mean + change * share);
    }

    /// <summary>How much of a change keeps all channels between black and white.</summary>
    private static float ShareThatFits(Vector3 color, Vector3 change)
    {
        var share = 1f;
        for (var i = 0; i < 3; i++)
        {
            var room = change[i] > 0 ? 254 - color[i] : color[i] - 1;
            if (Math.Abs(change[i]) > room) share = Math.Min(share, Math.Max(0, room) / Math.Abs(change[i]));
        }
        return share;
    }
}
