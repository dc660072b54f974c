using System.Numerics;
using Quendrix.Engine.Solids;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>All that stands on a ground at some levels, ready to be painted.</summary>
internal sealed record GroundScene(Floor Floor, IReadOnlyList<Mesh> Meshes)
{
    private const float PixelsPerMetre = 2.5f;
    private const int Reach = 400;

    public static GroundScene Build(IReadOnlyDictionary<FacilityType, int> levels, FacilityType construction, SKColor clubColour)
    {
        var meshes = Site.All.Select(site => MeshOf(site, levels.GetValueOrDefault(site.Facility), clubColour)).ToArray();
        return new GroundScene(PaintFloor(), meshes);
    }

    private static Mesh MeshOf(Site site, int level, SKColor clubColour)
    {
        var solid = new Solid { Place = site.Place };
        if (site.Facility == FacilityType.Stadium) Ring(solid, level, clubColour);
        else solid.Box(0, 0, 44, 26, 0, 5 + 2 * level, 0xFFF3EFE6, 0xFFE3D8C3, 0.45f);
        return new Mesh(solid.Facets, [.. solid.Facets.Select(static facet =>
            facet.Corners.Select(_ => Daylight.Light(facet.Color, facet.Normal)).ToArray())]);
    }

    private static void Ring(Solid solid, int level, SKColor clubColour)
    {
        const int segments = 40;
        for (var i = 0; i < segments; i++)
        {
            var (a, b) = (i * MathF.Tau / segments, (i + 1) * MathF.Tau / segments);
            var (inner, outer) = ((At(a, 4), At(b, 4)), (At(a, 20), At(b, 20)));
            solid.Prism([inner.Item1, outer.Item1, outer.Item2, inner.Item2], 0, 3 + level, 0xFFF3EFE6, clubColour, 0.4f);
        }

        static Vector2 At(float angle, float beyond) => new(MathF.Cos(angle) * (72 + beyond), MathF.Sin(angle) * (66 + beyond));
    }

    private static Floor PaintFloor()
    {
        var size = (int)(2 * Reach * PixelsPerMetre);
        var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(0xFF2A7552);
        canvas.Translate(size / 2f, size / 2f);
        canvas.Scale(PixelsPerMetre, -PixelsPerMetre);
        using var paint = new SKPaint { Color = 0xFF2E7D57, IsAntialias = true };
        for (var x = -Reach; x < Reach; x += 64) canvas.DrawRect(x, -Reach, 32, 2 * Reach, paint);
        paint.Color = 0xFF3BA95A;
        canvas.DrawOval(0, 0, 72, 66, paint);
        using var fade = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(SKPoint.Empty, Reach - 5, [0x000F3C2F, 0xFF0F3C2F], [0.55f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(-Reach, -Reach, 2 * Reach, 2 * Reach, fade);
        return new Floor(picture, PixelsPerMetre);
    }
}
