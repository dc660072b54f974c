using System.Numerics;

namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>Rests players: a pool with a hut that becomes baths with gardens on their roofs.</summary>
internal static class TherapyBaths
{
    private static readonly float[] Widths = [0, 11, 15, 26, 38, 44, 46, 46, 46, 46, 46];
    private static readonly int[] Storeys = [0, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3];

    public static void Build(Structure at, int level)
    {
        if (level == 0) return;
        var (solid, storeys, width) = (at.Solid, Storeys[level], Widths[level]);
        var depth = level < 3 ? 7f : 18;
        var x = level < 3 ? 0 : -12f;
        var z = level < 3 ? 5f : 15f;
        var top = storeys * Walls.Storey + 1;
        solid.House(x, z, width, depth, storeys, Tone.Grass, walls: level < 3 ? Tone.Wood : Tone.Plinth);
        if (level >= 3) solid.Fans(x - 6, z + 1, top, 1 + level / 6);
        if (level >= 4) solid.House(25, 8, 16, 28, level < 7 ? 1 : 2, Tone.Concrete, isGlazed: true);
        if (level >= 6) GlassHall(at, level);
        if (level >= 8)
            for (var i = 0; i < 6; i++) solid.TreeOn(new Vector2(x - 2 + i * 3.4f, z - 3 + i % 2 * 6), top, 1.5f, at.Chance);
        Pool(at, level < 3 ? 0 : -13, level < 3 ? -7 : -5, level < 3 ? 12 : 18 + 1.6f * level, level < 3 ? 5 : 8);
        if (level >= 7) Pool(at, 24, -15, 13, 8);
        solid.Crowd(2 + level / 2, -13, -15, 34, 5, at.Chance);
        for (var i = 0; i < Math.Min(9, 1 + level); i++) Lounger(at, level < 3 ? -5 + i * 4 : -31 + i * 4.4f, level < 3 ? -12 : -13.5f, i);
    }

    private static void Pool(Structure at, float x, float z, float width, float depth)
    {
        at.Plan.Rect(0xFFC59A62, x, z, width + 5, depth + 4.4f);
        at.Plan.Rect(0xFFE9F5F5, x, z, width + 0.9f, depth + 0.9f);
        at.Plan.Rect(0xFF4FC3D3, x, z, width, depth);
        for (var lane = 1; lane < 4; lane++)
            at.Plan.Line(0x50FFFFFF, 0.25f, new(x - width / 2, z - depth / 2 + lane * depth / 4), new(x + width / 2, z - depth / 2 + lane * depth / 4));
    }

    private static void Lounger(Structure at, float x, float z, int index)
    {
        at.Solid.Box(x, z, 1.2f, 2.6f, 0, 0.5f, index % 2 == 0 ? at.ClubColour : Tone.Wall);
        at.Solid.Box(x, z + 1.5f, 1.2f, 0.5f, 0, 1.1f, index % 2 == 0 ? at.ClubColour : Tone.Wall);
    }

    /// <summary>A row of gables of glass.</summary>
    private static void GlassHall(Structure at, int level)
    {
        var height = (level < 7 ? 1 : 2) * Walls.Storey + 1;
        for (var i = 0; i < 4; i++)
        {
            const float west = 19, east = 31;
            var (low, high, ridge) = (-4f + i * 6, 2f + i * 6, height + 2.2f);
            var (top, otherTop) = (new Vector3(west, ridge, (low + high) / 2), new Vector3(east, ridge, (low + high) / 2));
            at.Solid.Face(Tone.PaleGlass, new(0, 1, -1), new(west, height, low), top, otherTop, new(east, height, low));
            at.Solid.Face(Tone.PaleGlass, new(0, 1, 1), new(west, height, high), top, otherTop, new(east, height, high));
            at.Solid.Face(Tone.Glass, -Vector3.UnitX, new(west, height, low), top, new(west, height, high));
            at.Solid.Face(Tone.Glass, Vector3.UnitX, new(east, height, low), otherTop, new(east, height, high));
        }
    }
}
