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

    /// <summary>From where on everything fades into the page's green, as a share of <see cref="Landscape.Reach"/>.</summary>
    private const float Fading = 0.52f;

    /// <param name="isQuick">For a first picture: without shadows, and with a coarser floor.</param>
    public static GroundScene Build(IReadOnlyDictionary<FacilityType, int> levels, FacilityType construction, SKColor clubColour, bool isQuick = false)
    {
        var structures = new LitStructure[Site.All.Length];
        Mesh? around = null;
        Parallel.Invoke(
            () => Parallel.For(0, structures.Length, i => structures[i] = Raise(LookOf(Site.All[i].Facility))),
            () => around = Surroundings(clubColour));
        var floor = new Floor(canvas => PaintFloor(canvas, structures), Landscape.Reach, isQuick ? QuickPixelsPerMetre : PixelsPerMetre, Tone.Beyond);
        return new GroundScene(floor, [around!, .. structures.Select(static structure => structure.Mesh)],
            Site.All.Zip(structures).ToDictionary(static pair => pair.First.Facility, static pair => pair.Second.Anchor), isQuick);

        LitStructure Raise(Look look) => isQuick ? LitStructure.Quick(look) : LitStructure.Of(look);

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
        canvas.Save();
        canvas.ClipRect(everything);
        using var lawn = new SKPaint { Color = Tone.Lawn };
        canvas.DrawRect(everything, lawn);
        Landscape.Floor.Draw(canvas);
        foreach (var structure in structures) structure.DrawPlan(canvas);
        foreach (var structure in structures) structure.DrawShade(canvas);
        using var fade = new SKPaint();
        fade.Shader = SKShader.CreateRadialGradient(SKPoint.Empty, reach - 10, [Tone.Beyond.WithAlpha(0), Tone.Beyond], [Fading, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(everything, fade);
        canvas.Restore();
    }
}
