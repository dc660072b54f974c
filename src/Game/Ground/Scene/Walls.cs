using System.Numerics;
using Quendrix.Engine.Solids;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>Houses with rows of windows, and what hangs on their walls.</summary>
internal static class Walls
{
    public const float Storey = 4f;

    private const float Proud = 0.12f;

    /// <summary>A house of some storeys with windows all round, by its middle, width and depth.</summary>
    public static void House(this Solid solid, float x, float z, float width, float depth, int storeys, SKColor? roof = null, float bottom = 0,
        SKColor? walls = null, SKColor? glass = null, bool isGlazed = false)
    {
        var top = bottom + storeys * Storey + 1;
        solid.Box(x, z, width, depth, bottom, top, walls ?? Tone.Wall, Tone.Wall, 0.45f);
        if (roof is { } color) solid.Roof(x, z, width - 2.4f, depth - 2.4f, top, color);
        for (var storey = 0; storey < storeys; storey++)
        {
            var (low, high) = (bottom + storey * Storey + (isGlazed ? 0.4f : 1.1f), bottom + storey * Storey + (isGlazed ? 3.9f : 3.3f));
            solid.Windows(x, z, width, depth, low, high, glass ?? Tone.Glass, isGlazed ? 2.6f : 3.2f, isGlazed ? 0.25f : 0.5f);
        }
    }

    /// <summary>Lies on a roof.</summary>
    public static void Roof(this Solid solid, float x, float z, float width, float depth, float height, SKColor color) =>
        solid.Face(color, Vector3.UnitY, new(x - width / 2, height + 0.06f, z - depth / 2), new(x - width / 2, height + 0.06f, z + depth / 2),
            new(x + width / 2, height + 0.06f, z + depth / 2), new(x + width / 2, height + 0.06f, z - depth / 2));

    /// <summary>A row of windows round a house.</summary>
    public static void Windows(this Solid solid, float x, float z, float width, float depth, float low, float high, SKColor glass, float each, float gap)
    {
        for (var side = 0; side < 4; side++)
        {
            var length = side % 2 == 0 ? width : depth;
            var count = Math.Max(1, (int)((length - 1.2f) / each));
            var pane = (length - 1.2f) / count;
            for (var i = 0; i < count; i++)
                solid.OnWall(x, z, width, depth, side, -length / 2 + 0.6f + i * pane + gap / 2, -length / 2 + 0.6f + (i + 1) * pane - gap / 2, low, high,
                    glass);
        }
    }

    /// <summary>A flat piece on one of a house's walls.</summary>
    /// <param name="side">0 to the south, then 1 east, 2 north, 3 west.</param>
    /// <param name="from">Along the wall, from its middle.</param>
    public static void OnWall(this Solid solid, float x, float z, float width, float depth, int side, float from, float to, float low, float high,
        SKColor color, float proud = Proud, bool shines = false)
    {
        var (outwards, along) = side switch
        {
            0 => (new Vector3(0, 0, -1), Vector3.UnitX),
            1 => (Vector3.UnitX, Vector3.UnitZ),
            2 => (Vector3.UnitZ, -Vector3.UnitX),
            _ => (-Vector3.UnitX, -Vector3.UnitZ),
        };
        var middle = new Vector3(x, 0, z) + outwards * ((side % 2 == 0 ? depth : width) / 2 + proud);
        var (a, b, bottom, top) = (middle + along * from, middle + along * to, Vector3.UnitY * low, Vector3.UnitY * high);
        if (shines) solid.Lamp(color, outwards, a + bottom, a + top, b + top, b + bottom);
        else solid.Face(color, outwards, a + bottom, a + top, b + top, b + bottom);
    }

    /// <summary>A striped awning over a shop's front.</summary>
    public static void Awning(this Solid solid, float x, float z, float width, float reach, float height, SKColor color)
    {
        var stripes = Math.Max(3, (int)(width / 1.5f)) | 1;
        for (var i = 0; i < stripes; i++)
        {
            var (a, b) = (x - width / 2 + width * i / stripes, x - width / 2 + width * (i + 1) / stripes);
            var cloth = i % 2 == 0 ? color : Tone.Wall;
            solid.Face(cloth, new(0, 1, -1), new(a, height, z), new(b, height, z), new(b, height - 1.1f, z - reach), new(a, height - 1.1f, z - reach));
            solid.Face(cloth, -Vector3.UnitZ, new(a, height - 1.1f, z - reach), new(b, height - 1.1f, z - reach),
                new(b, height - 1.7f, z - reach), new(a, height - 1.7f, z - reach));
        }
    }

    /// <summary>Machines on a roof.</summary>
    public static void Fans(this Solid solid, float x, float z, float height, int count)
    {
        for (var i = 0; i < count; i++) solid.Box(x + i * 5.5f, z, 3.6f, 2.6f, height, height + 1.4f, Tone.Steel, Tone.Concrete, 0.2f);
    }
}
