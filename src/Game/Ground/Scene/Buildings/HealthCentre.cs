/*
 * Builds the medical building for a level from 0 to 10, with nothing at level 0. Build takes width
 * and storeys from tables indexed by level, places the main house and then adds an entrance, a
 * wing, roof equipment and ambulances as the level rises. The roof height worked out there is
 * handed to Cross and Helipad, which measure from it. What stands on the main roof changes with
 * the level, so the ranges in Build must not overlap.
 */
using System.Numerics;

namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>Mends players: a first-aid hut that becomes a hospital with a place for helicopters.</summary>
internal static class HealthCentre
{
    private static readonly float[] Widths = [0, 11, 17, 26, 34, 36, 36, 36, 32, 32, 32];
    private static readonly int[] Storeys = [0, 1, 1, 1, 2, 2, 3, 3, 4, 4, 5];

    public static void Build(Structure at, int level)
    {
        if (level == 0) return;
        var (solid, storeys, width) = (at.Solid, Storeys[level], Widths[level]);
        var depth = level < 3 ? 8f : 20;
        // From level 4 the house moves left, so that the wing, which starts at x = 6, fits beside
        // it.
        var x = level < 4 ? 0 : -15f;
        var z = level < 3 ? 3f : 10f;
        var (front, top) = (z - depth / 2, storeys * Walls.Storey + 1);
        solid.House(x, z, width, depth, storeys, level < 3 ? 0xFF7F9A88 : Tone.Concrete);
        Cross(at, x, z, width, depth, top);
        if (level >= 3)
        {
            // Five metres deep and centred 2.5 m before the front, so its back meets the house.
            solid.Box(x + 3, front - 2.5f, 11, 5, 0, 4, 0xFF7FB0BF, Tone.Wall, 0.3f);
            solid.OnWall(x + 3, front - 2.5f, 11, 5, 0, -4.8f, 4.8f, 0.4f, 3.2f, Tone.Glass);
        }
        if (level >= 4)
        {
            // Two storeys lower than the house but at least one: one up to level 7, two at levels
            // 8 and 9, three at level 10.
            var wing = Math.Max(1, storeys - 2);
            solid.House(20, 8, 28, 24, wing, Tone.Grass, walls: Tone.Plinth);
            if (level >= 8)
                for (var i = 0; i < 5; i++)
                    solid.TreeOn(new Vector2(11 + i * 4.5f, 3 + i % 2 * 10), wing * Walls.Storey + 1, 1.5f, at.Chance);
        }
        // The landing place takes the middle of the roof, so the fans give way to it.
        if (level >= 9) Helipad(at, x, z, top);
        else if (level >= 3) solid.Fans(x - 9, z + 3, top, 2);
        if (level is >= 5 and < 9)
            for (var i = 0; i < 5; i++) solid.Roof(x + 1 + i * 3, z + 3, 2.4f, 4.5f, top + 0.1f, 0xFF35618C);
        // One ambulance up to level 3, two from level 4 and three from level 8.
        for (var i = 0; i <= level / 4; i++) Ambulance(at, 12 + i * 9, -13);
        solid.Crowd(2 + level, x + 4, front - 9, 26, 6, at.Chance);
    }

    private static void Cross(Structure at, float x, float z, float width, float depth, float top)
    {
        var middle = -width / 2 + 3.5f;
        at.Solid.OnWall(x, z, width, depth, 0, middle - 1.9f, middle + 1.9f, top - 4.4f, top - 0.6f, Tone.Wall, 0.2f);
        // The plate and the two bars stand out by 0.2, 0.32 and 0.34, so that no two surfaces lie
        // in the same plane where they cross.
        at.Solid.OnWall(x, z, width, depth, 0, middle - 0.5f, middle + 0.5f, top - 4, top - 1, Tone.Red, 0.32f);
        at.Solid.OnWall(x, z, width, depth, 0, middle - 1.5f, middle + 1.5f, top - 3, top - 2, Tone.Red, 0.34f);
    }

    private static void Helipad(Structure at, float x, float z, float top)
    {
        // Each disc is smaller and 0.12 higher than the last, so the lower ones show as rings. The
        // strips of the letter lie higher still, at 0.9 and 0.95.
        Disc(7, 0.6f, 0xFF56707A);
        Disc(6.2f, 0.72f, Tone.Wall);
        Disc(5.6f, 0.84f, 0xFF56707A);
        at.Solid.Roof(x - 1.8f, z, 0.9f, 5.6f, top + 0.9f, Tone.Wall);
        at.Solid.Roof(x + 1.8f, z, 0.9f, 5.6f, top + 0.9f, Tone.Wall);
        at.Solid.Roof(x, z, 3.6f, 0.9f, top + 0.95f, Tone.Wall);

        void Disc(float radius, float height, SkiaSharp.SKColor color)
        {
            Span<Vector2> plan = stackalloc Vector2[14];
            for (var i = 0; i < plan.Length; i++)
                plan[i] = new Vector2(x + radius * MathF.Cos(i * MathF.Tau / plan.Length), z + radius * MathF.Sin(i * MathF.Tau / plan.Length));
            at.Solid.Prism(plan, top, top + height, color, color);
        }
    }

    private static void Ambulance(Structure at, float x, float z)
    {
        var solid = at.Solid;
        solid.Box(x, z, 6.4f, 2.5f, 0.4f, 2.9f, 0xFFFAFAF7, 0xFFFAFAF7, 0.2f);
        solid.OnWall(x, z, 6.4f, 2.5f, 0, -3.1f, 3.1f, 1.1f, 1.5f, Tone.Red, 0.05f);
        solid.OnWall(x, z, 6.4f, 2.5f, 0, 1.6f, 2.8f, 1.7f, 2.5f, Tone.Dark, 0.05f);
        solid.Box(x + 1.6f, z, 0.6f, 1.8f, 2.9f, 3.2f, 0xFF2F7BE0);
    }
}
