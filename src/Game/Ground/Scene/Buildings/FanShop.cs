/*
 * Builds the shop for a level from 0 to 10, with nothing at level 0. Build reads the size from
 * three tables indexed by level, sets up the main house and hangs signs, fans and flags on it. The
 * space to its right, around x = 26, belongs to Wing from level 4 to 8 and to Tower from level 9
 * on, so the two never stand together. TopFloors builds on the main roof, whose height Build
 * passes along.
 */
using System.Numerics;

namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>Sells the club's colours: a kiosk that becomes a department store.</summary>
internal static class FanShop
{
    private static readonly float[] Widths = [0, 13, 18, 26, 34, 40, 42, 46, 46, 46, 46];
    private static readonly float[] Depths = [0, 8, 10, 15, 19, 21, 23, 24, 24, 24, 24];
    private static readonly int[] Storeys = [0, 1, 1, 1, 1, 2, 2, 2, 3, 3, 3];

    public static void Build(Structure at, int level)
    {
        if (level == 0) return;
        var (solid, color) = (at.Solid, at.ClubColour);
        var (width, depth, storeys) = (Widths[level], Depths[level], Storeys[level]);
        // From level 4 the house moves left to make room for its neighbour at x = 26.
        var x = level < 4 ? 0 : -12f;
        var z = level < 3 ? 3f : 10f;
        var (front, top) = (z - depth / 2, storeys * Walls.Storey + 1);
        solid.House(x, z, width, depth, storeys, level < 3 ? 0xFF6E8088 : Tone.Concrete, isGlazed: level >= 5);
        solid.Awning(x, front, width * 0.9f, 3.4f, 3.9f, color);
        // The wide band sits at the height of the second storey, so a single-storey shop gets a
        // short sign instead.
        if (storeys > 1) solid.OnWall(x, z, width, depth, 0, -width / 2 + 1, width / 2 - 1, 4.1f, 5.3f, color, 0.35f);
        else if (level > 1) solid.OnWall(x, z, width, depth, 0, -4, 4, 4, 4.9f, color, 0.25f);
        if (level >= 3) solid.Fans(x - 6, z + 2, top, Math.Min(3, level / 3));
        if (level is >= 4 and < 9) Wing(at, level, z);
        if (level >= 8) TopFloors(at, level, x, z, top);
        if (level >= 9) Tower(at, level);
        solid.Flag(new(x - width / 2 + 1.5f, top, front + 1.5f), 6, color);
        if (level >= 3) solid.Flag(new(x + width / 2 - 1.5f, top, front + 1.5f), 6, color);
        solid.Crowd(4 + 2 * level, x, front - 8, width, 7, at.Chance);
        for (var i = 0; i < level - 3; i++) Parasol(at, -30 + i * 7.5f, -14);
    }

    private static void Wing(Structure at, int level, float z)
    {
        var storeys = level < 7 ? 1 : 2;
        at.Solid.House(26, z - 2, 17, 18, storeys, Tone.Grass, isGlazed: true);
    }

    private static void TopFloors(Structure at, int level, float x, float z, float bottom)
    {
        // One storey at level 8 and three at level 10, sunk 0.6 below the given roof height so
        // that no gap shows. It ends at x + 7, and the trees take the strip beyond.
        at.Solid.House(x - 5, z + 1, 24, 14, level - 7, Tone.Grass, bottom - 0.6f);
        for (var i = 0; i < 4; i++) at.Solid.TreeOn(new Vector2(x + 10 + i * 3, z - 6 + i % 2 * 9), bottom, 1.4f, at.Chance);
    }

    private static void Tower(Structure at, int level)
    {
        // Six storeys at level 9 and seven at level 10.
        var storeys = level - 3;
        at.Solid.House(26, 9, 16, 19, storeys, Tone.Wall, walls: 0xFFBFD3D8, glass: 0xFF5E93A4, isGlazed: true);
        at.Solid.Flag(new(26, storeys * Walls.Storey + 1, 9), 8, at.ClubColour, 1.6f);
    }

    private static void Parasol(Structure at, float x, float z)
    {
        at.Solid.Post(x, z, 0.2f, 0, 2.5f, Tone.Steel);
        Span<Vector2> plan = stackalloc Vector2[6];
        for (var i = 0; i < 6; i++) plan[i] = new Vector2(x + 1.9f * MathF.Cos(i * MathF.Tau / 6), z + 1.9f * MathF.Sin(i * MathF.Tau / 6));
        // Only an even x gives the club's colour on top: of the parasols at -30, -22.5, -15 and so
        // on, those at -30 and 0.
        at.Solid.Prism(plan, 2.3f, 3.1f, at.ClubColour, x % 2 == 0 ? at.ClubColour : Tone.Wall, 0.55f);
    }
}
