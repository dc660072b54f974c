using System.Numerics;

namespace Quendrix.Engine.Solids;

/// <summary>Turns facets into a mesh that carries its light. Where a shadow's edge crosses a facet, it is cut into smaller ones.</summary>
public static class LightBaker
{
    private const int MostCuts = 7;
    private const float SmallestCut = 1.2f;

    /// <summary>A difference between light and what a facet can show of it, summed over the channels, that is worth a cut.</summary>
    private const float Visible = 26;

    /// <summary>Corners are looked at a little inside their facet, where its neighbours don't cover them.</summary>
    private const float Inset = 0.5f;

    /// <summary>Light without shadows, at once.</summary>
    /// <param name="haze">Changes the light of what is far away, by its place.</param>
    public static Mesh Plain(IReadOnlyList<Facet> facets, Func<Vector3, Vector3, Vector3>? haze = null) => new(facets, [.. facets.Select(facet =>
    {
        var light = facet.Shines ? Daylight.Plain(facet.Color) : Daylight.Light(facet.Color, facet.Normal);
        return Enumerable.Repeat(haze?.Invoke(light, facet.Corners[0]) ?? light, facet.Corners.Length).ToArray();
    })]);

    public static Mesh Bake(IReadOnlyList<Facet> facets, Shade shade)
    {
        var parts = new (List<Facet> Facets, List<Vector3[]> Colors)[Environment.ProcessorCount * 2];
        Parallel.For(0, parts.Length, part =>
        {
            var (done, colors) = parts[part] = ([], []);
            for (var i = facets.Count * part / parts.Length; i < facets.Count * (part + 1) / parts.Length; i++)
                Bake(facets[i], shade, done, colors, MostCuts);
        });
        return new Mesh([.. parts.SelectMany(static part => part.Facets)], [.. parts.SelectMany(static part => part.Colors)]);
    }

    private static void Bake(Facet facet, Shade shade, List<Facet> facets, List<Vector3[]> colors, int cuts)
    {
        var corners = facet.Corners;
        if (facet.Shines)
        {
            facets.Add(facet);
            colors.Add([.. corners.Select(_ => Daylight.Plain(facet.Color))]);
            return;
        }
        var middle = facet.Middle;
        var light = new Vector3[corners.Length];
        var mean = Vector3.Zero;
        for (var i = 0; i < corners.Length; i++)
        {
            var inwards = middle - corners[i];
            var at = corners[i] + inwards * Math.Min(0.3f, Inset / Math.Max(Inset, inwards.Length()));
            mean += (light[i] = shade.Light(facet.Color, at, facet.Normal)) / corners.Length;
        }
        if (cuts > 0 && corners.Length == 4 && LongestSide(corners) is var side && Length(corners, side) > 2 * SmallestCut
            && IsUneven(facet, shade, light, mean))
        {
            var (a, b, c, d) = (corners[side], corners[(side + 1) % 4], corners[(side + 2) % 4], corners[(side + 3) % 4]);
            var (ab, cd) = ((a + b) / 2, (c + d) / 2);
            Bake(new Facet([a, ab, cd, d], facet.Color), shade, facets, colors, cuts - 1);
            Bake(new Facet([ab, b, c, cd], facet.Color), shade, facets, colors, cuts - 1);
            return;
        }
        facets.Add(facet);
        colors.Add(light);
    }

    private static int LongestSide(Vector3[] corners) =>
        Length(corners, 0) + Length(corners, 2) >= Length(corners, 1) + Length(corners, 3) ? 0 : 1;

    private static float Length(Vector3[] corners, int side) => (corners[(side + 1) % 4] - corners[side]).Length();

    private static bool IsUneven(Facet facet, Shade shade, Vector3[] light, Vector3 mean)
    {
        var corners = facet.Corners;
        if (Differs(shade.Light(facet.Color, facet.Middle, facet.Normal), mean)) return true;
        if (Differs(light[0] + light[2], light[1] + light[3])) return true;
        for (var i = 0; i < 4; i++)
        {
            var next = (i + 1) % 4;
            var at = Vector3.Lerp((corners[i] + corners[next]) / 2, facet.Middle, 0.1f);
            if (Differs(shade.Light(facet.Color, at, facet.Normal), (light[i] + light[next]) / 2)) return true;
        }
        return false;

        static bool Differs(Vector3 a, Vector3 b) => Vector3.Dot(Vector3.Abs(a - b), Vector3.One) > Visible;
    }
}
