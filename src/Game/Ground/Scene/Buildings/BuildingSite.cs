using System.Numerics;
using Quendrix.Engine.Solids;

namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>What stands about where a building is being raised: a crane, scaffolds and material.</summary>
internal static class BuildingSite
{
    private const float Mast = 38;

    /// <summary>At the back of a lot.</summary>
    /// <param name="level">Of the old building, which tells how large it is.</param>
    /// <returns>The crane's top.</returns>
    public static Vector3 Set(Structure at, int level)
    {
        Crane(at.Solid, new Vector2(-20, 24), 62);
        if (level < Lot.PavedFrom) Scaffold(at.Solid, -8, 8, -2.6f, 6);
        else Scaffold(at.Solid, -30, 2, -2.6f, 9);
        Material(at, new Vector2(-32, -14));
        return new Vector3(-20, Mast + 1, 24);
    }

    /// <summary>On the plaza, where it doesn't hide the field.</summary>
    /// <returns>The crane's top.</returns>
    public static Vector3 SetBesideStadium(Structure at, int level)
    {
        var foot = Stands.At(4.5f, Math.Max(24, Stands.Reach(level, 4) + 5), 0);
        Crane(at.Solid, new Vector2(foot.X, foot.Z), 250);
        var store = Stands.At(39.4f, 21, 0);
        Material(at, new Vector2(store.X, store.Z));
        return foot with { Y = Mast + 1 };
    }

    public static void Crane(Solid solid, Vector2 foot, float degrees)
    {
        var before = solid.Place;
        solid.Place = Matrix4x4.CreateRotationY(float.DegreesToRadians(degrees)) * Matrix4x4.CreateTranslation(foot.X, 0, foot.Y) * before;
        solid.Box(0, 0, 5, 5, 0, 1, Tone.Concrete);
        Lattice(solid, new(0, 1, 0), new(0, Mast, 0), 1.7f);
        solid.Box(0, 0, 3, 3, Mast, Mast + 2.6f, Tone.Wall, bevel: 0.3f);
        Lattice(solid, new(0, Mast + 3.4f, -10), new(0, Mast + 3.4f, 34), 1.5f);
        solid.Box(0, -9, 2.6f, 3.4f, Mast + 0.4f, Mast + 3, 0xFF8B9295);
        solid.Beam(new(0, Mast + 2.6f, 0), new(0, Mast + 8, 0), 0.6f, Tone.Crane);
        solid.Beam(new(0, Mast + 8, 0), new(0, Mast + 4, 24), 0.22f, Tone.Dark);
        solid.Beam(new(0, Mast + 8, 0), new(0, Mast + 4, -9), 0.22f, Tone.Dark);
        solid.Beam(new(0, Mast + 3, 25), new(0, 21, 25), 0.18f, Tone.Dark);
        solid.Box(0, 25, 5.5f, 1.8f, 19.2f, 21, Tone.Wood);
        solid.Place = before;
    }

    private static void Lattice(Solid solid, Vector3 from, Vector3 to, float width)
    {
        var along = Vector3.Normalize(to - from);
        var side = Math.Abs(along.Y) > 0.5f ? Vector3.UnitX : Vector3.UnitY;
        var over = Vector3.Cross(along, side);
        ReadOnlySpan<Vector3> edges = [side + over, side - over, -side - over, -side + over];
        var count = (int)((to - from).Length() / width / 1.2f);
        for (var edge = 0; edge < 4; edge++)
        {
            var (a, b) = (edges[edge] * width / 2, edges[(edge + 1) % 4] * width / 2);
            solid.Beam(from + a, to + a, 0.36f, Tone.Crane);
            for (var i = 0; i < count; i++)
            {
                var (low, high) = (Vector3.Lerp(from, to, i / (float)count), Vector3.Lerp(from, to, (i + 1f) / count));
                solid.Beam(i % 2 == 0 ? low + a : low + b, i % 2 == 0 ? high + b : high + a, 0.2f, Tone.Crane);
            }
        }
    }

    /// <summary>In front of a wall that looks south.</summary>
    public static void Scaffold(Solid solid, float from, float to, float z, float height)
    {
        for (var x = from; x <= to; x += 4)
        {
            solid.Post(x, z, 0.28f, 0, height + 1.2f, Tone.Crane);
            solid.Post(x, z + 1.5f, 0.28f, 0, height + 1.2f, Tone.Crane);
        }
        for (var y = 3f; y <= height; y += 3)
        {
            solid.Box((from + to) / 2, z + 0.75f, to - from, 1.6f, y - 0.25f, y, Tone.Wood);
            solid.Beam(new(from, y + 1.1f, z), new(to, y + 1.1f, z), 0.16f, Tone.Crane);
        }
    }

    public static void Material(Structure at, Vector2 place)
    {
        var (x, z) = (place.X, place.Y);
        at.Solid.Box(x, z + 6, 7.5f, 3.2f, 0, 3, Tone.Gold, Tone.Wall, 0.25f);
        at.Solid.OnWall(x, z + 6, 7.5f, 3.2f, 0, -2.8f, -0.6f, 1.2f, 2.2f, Tone.Glass);
        at.Solid.Box(x, z, 4.5f, 2.6f, 0, 1.3f, 0xFFC98B55);
        at.Solid.Box(x + 6.5f, z - 1, 3.4f, 2.2f, 0, 0.9f, Tone.Steel);
        at.Solid.Box(x + 1, z - 5, 6, 1.6f, 0, 0.8f, Tone.Wood);
        for (var i = 0; i < 4; i++) at.Solid.Person(place + new Vector2(5 + 6 * i, 3 - i % 2 * 4), at.Chance, Tone.Crane);
    }
}
