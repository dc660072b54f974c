using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Quendrix.Engine.Solids;

/// <summary>What solids take from each other, and from the floor around them, of the light of sun and sky.</summary>
public sealed class Shade : IDisposable
{
    private const int SunMap = 1024;
    private const int SkyMap = 256;
    private const int Suns = 8;
    private const int Skies = 40;

    /// <summary>The sun is no point: this makes the edges of shadows soft.</summary>
    private const float SunRadius = 0.035f;

    private const int SkyTones = 32;

    /// <summary>So far up, in metres, walls are darker for the floor before them.</summary>
    private const float Ground = 7;

    /// <summary>Places are looked at so far above their surface, in metres.</summary>
    private const float Lift = 0.12f;

    private static readonly uint[] FloorTones =
        [.. Enumerable.Range(0, (Suns + 1) * SkyTones).Select(static i => FloorTone(i / SkyTones / (float)Suns, i % SkyTones / (SkyTones - 1f)))];

    private readonly DepthMap[] suns;
    private readonly DepthMap[] skies;
    private readonly Vector3[] heights = [.. Enumerable.Range(0, Skies).Select(SkyDirection)];

    public Shade(Mesh mesh)
    {
        var maps = new DepthMap[Suns + Skies];
        Parallel.For(0, maps.Length, i =>
            maps[i] = i < Suns ? new DepthMap(mesh, SunDirection(i), SunMap) : new DepthMap(mesh, heights[i - Suns], SkyMap));
        (suns, skies) = (maps[..Suns], maps[Suns..]);
    }

    /// <summary>The colour that a place on a surface shows, from 0 to 255.</summary>
    public Vector3 Light(SKColor color, Vector3 point, Vector3 normal)
    {
        point += normal * Lift;
        // The floor takes light from what stands on it too.
        var risen = Math.Clamp(point.Y / Ground, 0, 1);
        var floor = 1 - 0.45f * (1 - risen) * (1 - risen) * (1 - Math.Max(0, normal.Y));
        return Daylight.Light(color, normal, SunAt(point, normal), SkyAt(point, normal) * floor);
    }

    /// <summary>What is left of the light on the floor in a rectangle of metres, to be multiplied with its colours.</summary>
    public unsafe SKBitmap OnFloor(SKRectI area, float pixelsPerMetre)
    {
        var size = new SKSizeI((int)(area.Width * pixelsPerMetre), (int)(area.Height * pixelsPerMetre));
        var picture = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        var pixels = picture.GetPixels();
        var (width, rowBytes) = (picture.Width, picture.RowBytes);
        Parallel.For(0, picture.Height, y =>
        {
            var row = (uint*)(pixels + y * rowBytes);
            for (var x = 0; x < width; x++)
            {
                var place = new Vector3(area.Left + (x + 0.5f) / pixelsPerMetre, Lift, area.Top + (y + 0.5f) / pixelsPerMetre);
                row[x] = FloorTones[(int)(SunAt(place, Vector3.UnitY) * Suns + 0.5f) * SkyTones + (int)(SkyAt(place, Vector3.UnitY) * (SkyTones - 1))];
            }
        });
        return picture;
    }

    public void Dispose()
    {
        foreach (var map in suns.Concat(skies)) map.Dispose();
    }

    private static uint FloorTone(float sun, float sky)
    {
        var full = Daylight.Light(SKColors.Gray, Vector3.UnitY);
        var left = Vector3.Min(Daylight.Light(SKColors.Gray, Vector3.UnitY, sun, sky) / full, Vector3.One) * 255;
        return (uint)new SKColor((byte)left.X, (byte)left.Y, (byte)left.Z);
    }

    private static Vector3 SunDirection(int index)
    {
        var (radius, angle) = (SunRadius * MathF.Sqrt((index + 0.5f) / Suns), index * 2.4f);
        var side = Vector3.Normalize(Vector3.Cross(Daylight.TowardsSun, Vector3.UnitY));
        var over = Vector3.Cross(side, Daylight.TowardsSun);
        return Vector3.Normalize(Daylight.TowardsSun + (side * MathF.Cos(angle) + over * MathF.Sin(angle)) * radius);
    }

    private static Vector3 SkyDirection(int index)
    {
        var height = 0.06f + 0.92f * (index + 0.5f) / Skies;
        var (around, angle) = (MathF.Sqrt(1 - height * height), index * 2.39996f);
        return new Vector3(around * MathF.Cos(angle), height, around * MathF.Sin(angle));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float SunAt(Vector3 point, Vector3 normal)
    {
        if (Vector3.Dot(normal, Daylight.TowardsSun) <= 0) return 0;
        var lit = 0;
        foreach (var sun in suns) lit += sun.IsLit(point) ? 1 : 0;
        return lit / (float)Suns;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float SkyAt(Vector3 point, Vector3 normal)
    {
        float seen = 0, all = 0;
        for (var i = 0; i < Skies; i++)
        {
            var weight = Vector3.Dot(normal, heights[i]);
            if (weight <= 0) continue;
            all += weight;
            if (skies[i].IsLit(point)) seen += weight;
        }
        return all > 0 ? seen / all : 0;
    }
}
