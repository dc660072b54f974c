using System.Numerics;
using Quendrix.Engine.Solids;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>People, cars, trees and whatever else stands about.</summary>
internal static class Figures
{
    private static readonly SKColor[] Shirts = [0xFF2458B8, 0xFFB5382F, 0xFFD99A23, 0xFFE9E6DC, 0xFF2B3538, 0xFF2E8A5C];
    private static readonly SKColor[] Paints = [0xFFF2F2EE, 0xFFF2F2EE, 0xFF9DA9AC, 0xFF2B3538, 0xFF1F5FBF, 0xFFC23A2C, 0xFFE3A51F, 0xFF6C8C94];
    private static readonly SKColor[] Leaves = [0xFF3E8F45, 0xFF2F7D44, 0xFF559F46, 0xFF2A6E44, 0xFF47964A];

    public static void Person(this Solid solid, Vector2 at, Random chance, SKColor? shirt = null)
    {
        var (x, z) = (at.X, at.Y);
        var legs = chance.Next(2) == 0 ? Tone.Dark : (SKColor)0xFF4A5560;
        solid.Post(x, z, 0.5f, 0, 0.75f, legs);
        solid.Post(x, z, 0.72f, 0.75f, 1.5f, shirt ?? Shirts[chance.Next(Shirts.Length)]);
        solid.Post(x, z, 0.44f, 1.5f, 1.95f, chance.Next(3) == 0 ? 0xFF8A5A3A : 0xFF5A3B28);
    }

    /// <summary>People who stand about in a rectangle, by its middle and size.</summary>
    public static void Crowd(this Solid solid, int count, float x, float z, float width, float depth, Random chance)
    {
        for (var i = 0; i < count; i++)
        {
            var at = new Vector2(x + (chance.NextSingle() - 0.5f) * width, z + (chance.NextSingle() - 0.5f) * depth);
            solid.Person(at, chance);
            if (chance.Next(3) == 0) solid.Person(at + new Vector2(0.9f, 0.3f), chance);
        }
    }

    /// <summary>An upright square bar without a foot.</summary>
    public static void Post(this Solid solid, float x, float z, float thickness, float bottom, float top, SKColor color) =>
        solid.Box(x, z, thickness, thickness, bottom, top, color);

    /// <param name="degrees">0: it looks north.</param>
    public static void Car(this Solid solid, Vector2 at, float degrees, Random chance, float bottom = 0, SKColor? paint = null)
    {
        var color = paint ?? Paints[chance.Next(Paints.Length)];
        var before = solid.Place;
        solid.Place = Matrix4x4.CreateRotationY(float.DegreesToRadians(degrees)) * Matrix4x4.CreateTranslation(at.X, bottom, at.Y) * before;
        solid.Box(0, 0, 1.95f, 4.5f, 0.25f, 1.0f, color, bevel: 0.12f);
        solid.Prism([new(-0.82f, -1.6f), new(-0.82f, 0.8f), new(0.82f, 0.8f), new(0.82f, -1.6f)], 1.0f, 1.62f, Tone.Dark, color, 0.22f);
        solid.Place = before;
    }

    /// <summary>On a roof.</summary>
    public static void TreeOn(this Solid solid, Vector2 at, float height, float radius, Random chance)
    {
        var before = solid.Place;
        solid.Place = Matrix4x4.CreateTranslation(0, height, 0) * before;
        solid.Tree(at, radius, chance);
        solid.Place = before;
    }

    public static void Tree(this Solid solid, Vector2 at, float radius, Random chance)
    {
        const int sides = 7;
        var color = Leaves[chance.Next(Leaves.Length)];
        var (turn, height) = (chance.NextSingle(), radius * (1.05f + 0.25f * chance.NextSingle()));
        var middle = new Vector3(at.X, height + radius * 0.45f, at.Y);
        solid.Post(at.X, at.Y, radius * 0.22f, 0, middle.Y - radius * 0.4f, 0xFF7A4B33);
        ReadOnlySpan<(float Around, float Up)> rings = [(0.72f, -0.72f), (1f, -0.12f), (0.84f, 0.55f), (0.36f, 0.95f)];
        for (var ring = 0; ring + 1 < rings.Length; ring++)
            for (var i = 0; i < sides; i++)
            {
                var (a, b) = ((i + turn) * MathF.Tau / sides, (i + 1 + turn) * MathF.Tau / sides);
                var (low, high) = (rings[ring], rings[ring + 1]);
                var corners = (At(a, low), At(a, high), At(b, high), At(b, low));
                solid.Face(color, (corners.Item1 + corners.Item3) / 2 - middle, corners.Item1, corners.Item2, corners.Item3, corners.Item4);
            }
        Span<Vector3> top = stackalloc Vector3[sides];
        for (var i = 0; i < sides; i++) top[i] = At((i + turn) * MathF.Tau / sides, rings[^1]);
        solid.Face(color, Vector3.UnitY, top);

        Vector3 At(float angle, (float Around, float Up) ring) =>
            middle + new Vector3(MathF.Cos(angle) * ring.Around, ring.Up, MathF.Sin(angle) * ring.Around) * radius;
    }

    /// <summary>A flag in the club's colour with a white field.</summary>
    public static void Flag(this Solid solid, Vector3 foot, float height, SKColor color, float size = 1)
    {
        solid.Post(foot.X, foot.Z, 0.22f, foot.Y, foot.Y + height, Tone.Steel);
        var (width, drop) = (3.4f * size, 2.1f * size);
        var top = foot + new Vector3(0, height, 0);
        Cloth(0, 0.5f, color);
        Cloth(0.5f, 1, Tone.Wall);

        void Cloth(float from, float to, SKColor cloth)
        {
            for (var half = 0; half < 2; half++)
            {
                var (a, b) = (half * 0.5f, half * 0.5f + 0.5f);
                ReadOnlySpan<Vector3> corners = [At(a, from), At(b, from), At(b, to), At(a, to)];
                solid.Face(cloth, -Vector3.UnitZ, corners);
                solid.Face(cloth, Vector3.UnitZ, corners);
            }
        }

        Vector3 At(float along, float down) =>
            top + new Vector3(along * width, -down * drop - 0.25f * MathF.Sin(along * 5) * size, MathF.Sin(along * 6) * 0.35f * size);
    }

    /// <summary>A mast with a field of lamps that looks at a place on the floor.</summary>
    public static void Floodlight(this Solid solid, Vector2 foot, float height, Vector2 lit)
    {
        var top = new Vector3(foot.X, height, foot.Y);
        solid.Beam(new Vector3(foot.X, 0, foot.Y), top, 0.9f, Tone.Steel);
        var ahead = Vector3.Normalize(new Vector3(lit.X, 0, lit.Y) - top);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        var up = Vector3.Cross(ahead, right);
        const float width = 7.5f, rise = 5.5f;
        Plate(0.2f, 0, 0, width, rise, Tone.Concrete, false);
        Plate(-0.2f, 0, 0, width, rise, Tone.Steel, false);
        for (var x = 0; x < 5; x++)
            for (var y = 0; y < 4; y++)
                Plate(0.32f, (x - 2) * 1.4f, (y - 1.5f) * 1.3f, 1.05f, 0.95f, Tone.Lamp, true);

        void Plate(float before, float x, float y, float w, float h, SKColor color, bool shines)
        {
            var middle = top + ahead * before + right * x + up * y;
            var (side, over) = (right * w / 2, up * h / 2);
            ReadOnlySpan<Vector3> corners = [middle - side - over, middle - side + over, middle + side + over, middle + side - over];
            if (shines) solid.Lamp(color, ahead, corners);
            else solid.Face(color, ahead * before, corners);
        }
    }
}
