using System.Numerics;

namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>The piece of land that a building stands on: mown at first, paved as the building grows.</summary>
internal static class Lot
{
    public const float Width = 77;
    public const float Depth = 61;

    private const int PavedFrom = 3;

    public static void Lay(Structure at, int level, bool isConstruction)
    {
        var plan = at.Plan;
        var paving = isConstruction ? Tone.Earth : Tone.Paving;
        if (level >= PavedFrom || isConstruction)
        {
            plan.Rect(Tone.Kerb, 0, 0, Width + 2.4f, Depth + 2.4f);
            plan.Rect(paving, 0, 0, Width, Depth);
            for (var x = -Width / 2 + 11; x < Width / 2 - 2; x += 11) plan.Line(Tone.Joint, 0.25f, new(x, -Depth / 2), new(x, Depth / 2));
            plan.Line(Tone.Joint, 0.25f, new(-Width / 2, -9), new(Width / 2, -9));
            return;
        }
        plan.Rect(0xFF57AB70, 0, 0, Width + 1, Depth + 1);
        plan.Rect(Tone.Plot, 0, 0, Width, Depth);
        if (level == 0)
        {
            foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) }) at.Solid.Post(x * 16, z * 11, 0.5f, 0, 1.6f, Tone.Wall);
            plan.Line(0x90FFFFFF, 0.4f, new(-16, -11), new(-16, 11), new(16, 11), new(16, -11), new(-16, -11));
            return;
        }
        plan.Rect(Tone.Kerb, 0, -Depth / 4 - 4, 8.4f, Depth / 2 - 8);
        plan.Rect(Tone.Paving, 0, -Depth / 4 - 4, 7.2f, Depth / 2 - 8);
        plan.Rect(Tone.Kerb, 0, -2, 37.2f, 27.2f);
        plan.Rect(Tone.Paving, 0, -2, 36, 26);
    }

    /// <summary>Beds with hedges along the front.</summary>
    public static void Hedges(Structure at, int count, float z)
    {
        for (var i = 0; i < count; i++) at.Solid.Box((i - (count - 1) / 2f) * 10, z, 5.5f, 1.5f, 0, 1f, 0xFF3E9A50, 0xFF52B45F, 0.2f);
    }

    public static void Trees(Structure at, params ReadOnlySpan<Vector2> places)
    {
        foreach (var place in places)
        {
            at.Plan.Oval(0xFF3E9A50, place.X, place.Y, 2, 2);
            at.Solid.Tree(place, 2.8f + at.Chance.NextSingle(), at.Chance);
        }
    }
}
