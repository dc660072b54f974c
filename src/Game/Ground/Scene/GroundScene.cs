using System.Numerics;
using Quendrix.Engine.Solids;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>All that stands on a ground at some levels, ready to be painted.</summary>
internal sealed record GroundScene(Floor Floor, IReadOnlyList<Mesh> Meshes, IReadOnlyDictionary<FacilityType, Vector3> Anchors)
{
    private const float PixelsPerMetre = 2.5f;

    /// <summary>From where on everything fades into the page's green, as a share of <see cref="Landscape.Reach"/>.</summary>
    private const float Fading = 0.52f;

    public static GroundScene Build(IReadOnlyDictionary<FacilityType, int> levels, FacilityType construction, SKColor clubColour)
    {
        var structures = new LitStructure[Site.All.Length];
        Mesh? around = null;
        Parallel.Invoke(
            () => Parallel.For(0, structures.Length, i => structures[i] = LitStructure.Of(LookOf(Site.All[i].Facility))),
            () => around = Surroundings(clubColour));
        var floor = new Floor(canvas => PaintFloor(canvas, structures), Landscape.Reach, PixelsPerMetre, Tone.Beyond);
        return new GroundScene(floor, [around!, .. structures.Select(static structure => structure.Mesh)],
            Site.All.Zip(structures).ToDictionary(static pair => pair.First.Facility, static pair => pair.Second.Anchor));

        Look LookOf(FacilityType facility) => new(facility, LevelOf(facility), clubColour, Site.Of(facility).Place)
        {
            IsConstruction = Site.Outer(construction) == facility,
            Field = facility == FacilityType.Stadium ? LevelOf(FacilityType.Field) : 0,
            Broadcasting = facility == FacilityType.Stadium ? LevelOf(FacilityType.Broadcasting) : 0,
        };

        int LevelOf(FacilityType facility) => Math.Clamp(levels.GetValueOrDefault(facility), 0, Structures.HighestLevel);
    }

    private static Mesh Surroundings(SKColor clubColour)
    {
        var solid = new Solid();
        Landscape.Fill(solid, clubColour);
        return LightBaker.Plain(solid.Facets);
    }

    private static void PaintFloor(SKCanvas canvas, LitStructure[] structures)
    {
        const int reach = Landscape.Reach;
        var everything = new SKRect(-reach, -reach, reach, reach);
        using var lawn = new SKPaint { Color = Tone.Lawn };
        canvas.DrawRect(everything, lawn);
        Landscape.Floor.Draw(canvas);
        foreach (var structure in structures) structure.DrawPlan(canvas);
        foreach (var structure in structures) structure.DrawShade(canvas);
        using var fade = new SKPaint();
        fade.Shader = SKShader.CreateRadialGradient(SKPoint.Empty, reach - 2, [Tone.Beyond.WithAlpha(0), Tone.Beyond], [Fading, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(everything, fade);
    }
}
