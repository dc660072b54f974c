using System.Collections.Concurrent;
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Solids;
using Quendrix.Game.Ground.Scene.Buildings;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>Still pictures of buildings, on a piece of lawn that ends softly. Each is taken once and kept.</summary>
internal static class Photograph
{
    private const int Width = 1080;
    private const int Height = 540;
    private const int MostKept = 12;

    private static readonly ConcurrentDictionary<(FacilityType, int, SKColor), Lazy<Sprite>> Taken = new();

    public static Sprite OfBuilding(FacilityType facility, int level, SKColor clubColour)
    {
        if (Taken.Count > MostKept) Taken.Clear();
        return Taken.GetOrAdd((facility, level, clubColour), static key => new Lazy<Sprite>(() => Take(key.Item1, key.Item2, key.Item3))).Value;
    }

    public static Sprite OfGround(IReadOnlyDictionary<FacilityType, int> levels, SKColor clubColour) =>
        OfGround(levels, clubColour, [0]).Single();

    /// <summary>One from each side, in degrees as a clock's hand goes.</summary>
    public static IEnumerable<Sprite> OfGround(IReadOnlyDictionary<FacilityType, int> levels, SKColor clubColour, IEnumerable<float> sides)
    {
        var scene = GroundScene.Build(GroundScene.LooksOf(levels, FacilityType.None, clubColour));
        using var floor = scene.Floor;
        foreach (var side in sides)
            yield return new PixelSprite(SolidPainter.Photograph(ViewOf(new(0, 0, -6), 740, side), floor, scene.Meshes));
    }

    private static PixelSprite Take(FacilityType facility, int level, SKColor clubColour)
    {
        var isStadium = Site.Outer(facility) == FacilityType.Stadium;
        var building = LitStructure.Of(LookOf(facility, level, clubColour));
        var reach = isStadium ? 166 : 63;
        var trees = new Solid();
        var shadows = new Plan();
        Plant(trees, shadows, isStadium);
        using var floor = new Floor(canvas =>
        {
            using var lawn = new SKPaint();
            lawn.Shader = SKShader.CreateRadialGradient(SKPoint.Empty, reach, [Tone.LawnStripe, Tone.LawnStripe, Tone.LawnStripe.WithAlpha(0)],
                [0, 0.66f, 1], SKShaderTileMode.Clamp);
            canvas.DrawOval(0, 0, reach, reach, lawn);
            shadows.Draw(canvas);
            building.DrawPlan(canvas);
            building.DrawShade(canvas);
        }, reach, 0.5f, SKColors.Transparent);
        var view = facility switch
        {
            FacilityType.Field => ViewOf(new(0, 0, 2), 400),
            FacilityType.Broadcasting => ViewOf(new(-26, 10, 26), 360),
            FacilityType.Stadium => ViewOf(new(0, 5, -4), 560),
            _ when level < Lot.PavedFrom => ViewOf(new(0, 0, -2), 170),
            _ => ViewOf(new(0, 3, -4), 200),
        };
        return new PixelSprite(SolidPainter.Photograph(view, floor, [LightBaker.Plain(trees.Facets), building.Mesh]));
    }

    /// <summary>What lies inside the stadium is shown in one that doesn't hide it.</summary>
    private static Look LookOf(FacilityType facility, int level, SKColor clubColour) => facility switch
    {
        FacilityType.Field => new Look(FacilityType.Stadium, 3, clubColour, Matrix4x4.Identity) { Field = level, Broadcasting = 1 },
        FacilityType.Broadcasting => new Look(FacilityType.Stadium, 5, clubColour, Matrix4x4.Identity) { Field = 5, Broadcasting = level },
        _ => new Look(facility, level, clubColour, Matrix4x4.Identity) { Field = level, Broadcasting = level },
    };

    private static View ViewOf(Vector3 target, float distance, float side = 0) =>
        new(new Orbit(target, distance, side, default).Camera, new Vector2(Width, Height));

    private static void Plant(Solid trees, Plan shadows, bool isStadium)
    {
        var chance = new Random(3);
        var (count, x, z) = isStadium ? (44, CricketGround.RadiusX + 54, CricketGround.RadiusZ + 52) : (26, Lot.Width / 2 + 11, Lot.Depth / 2 + 10);
        for (var i = 0; i < count; i++)
        {
            var angle = (i + chance.NextSingle() * 0.4f) * MathF.Tau / count;
            // None before the building.
            if (!isStadium && MathF.Sin(angle) < -0.35f) continue;
            var place = new Vector2(MathF.Cos(angle) * x, MathF.Sin(angle) * z);
            var radius = 2.8f + 1.6f * chance.NextSingle();
            trees.Tree(place, radius, chance);
            Landscape.Shadow(shadows, place, radius);
        }
    }
}
