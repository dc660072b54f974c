using System.Numerics;
using Quendrix.Engine.Solids;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>All that stands on a ground at some levels, ready to be painted.</summary>
internal sealed record GroundScene(Floor Floor, IReadOnlyList<Mesh> Meshes, IReadOnlyDictionary<FacilityType, Vector3> Anchors, bool IsQuick)
{
    private const float PixelsPerMetre = 2.5f;
    private const float QuickPixelsPerMetre = 1.25f;

    /// <summary>Each building takes 45 MB while its shadows are worked out, and several processors.</summary>
    private static readonly ParallelOptions TwoAtOnce = new() { MaxDegreeOfParallelism = 2 };

    /// <summary>From where on everything fades into the page's green, as a share of <see cref="Landscape.Reach"/>.</summary>
    private const float Fading = 0.52f;

    /// <summary>How each building looks on such a ground.</summary>
    public static IReadOnlyList<Look> LooksOf(IReadOnlyDictionary<FacilityType, int> levels, FacilityType construction, SKColor clubColour)
    {
        return [.. Site.All.Select(site => new Look(site.Facility, LevelOf(site.Facility), clubColour, site.Place)
        {
            Construction = Site.Outer(construction) == site.Facility ? construction : FacilityType.None,
            Field = site.Facility == FacilityType.Stadium ? LevelOf(FacilityType.Field) : 0,
            Broadcasting = site.Facility == FacilityType.Stadium ? LevelOf(FacilityType.Broadcasting) : 0,
        })];

        int LevelOf(FacilityType facility) => Math.Clamp(levels.GetValueOrDefault(facility), 0, Structures.HighestLevel);
    }

    /// <param name="isQuick">For a first picture: without shadows, and with a coarser floor.</param>
    public static GroundScene Build(IReadOnlyList<Look> looks, bool isQuick = false)
    {
        var structures = new LitStructure[looks.Count];
        Mesh? around = null;
        Parallel.Invoke(
            () => Parallel.For(0, looks.Count, TwoAtOnce, i => structures[i] = isQuick ? LitStructure.Quick(looks[i]) : LitStructure.Of(looks[i])),
            () => around = Surroundings(looks[0].ClubColour));
        var floor = new Floor(canvas => PaintFloor(canvas, structures), Landscape.Reach, isQuick ? QuickPixelsPerMetre : PixelsPerMetre, Tone.Beyond);
        return new GroundScene(floor, [around!, .. structures.Select(static structure => structure.Mesh)],
            structures.SelectMany(static structure => structure.Anchors).ToDictionary(), isQuick);
    }

    private static Mesh Surroundings(SKColor clubColour)
    {
        var solid = new Solid();
        Landscape.Fill(solid, clubColour);
        return LightBaker.Plain(solid.Facets, InHaze);
    }

    private static Vector3 InHaze(Vector3 light, Vector3 place)
    {
        var away = new Vector2(place.X, place.Z).Length() / Landscape.Reach;
        return Vector3.Lerp(light, Daylight.Plain(Tone.Beyond), Math.Clamp((away - Fading) / (0.97f - Fading), 0, 1));
    }

    private static void PaintFloor(SKCanvas canvas, LitStructure[] structures)
    {
        // Seen in perspective, a square as large as the land has corners behind the camera, and may not be painted at all.
        const int reach = Landscape.Reach;
        using var lawn = new SKPaint { Color = Tone.Lawn };
        canvas.DrawPaint(lawn);
        Landscape.Floor.Draw(canvas);
        foreach (var structure in structures) structure.DrawPlan(canvas);
        foreach (var structure in structures) structure.DrawShade(canvas);
        using var fade = new SKPaint { IsDither = true };
        fade.Shader = SKShader.CreateRadialGradient(SKPoint.Empty, reach - 10, [Tone.Beyond.WithAlpha(0), Tone.Beyond], [Fading, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(fade);
    }
}
