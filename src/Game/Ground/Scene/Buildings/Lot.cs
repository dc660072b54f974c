/*
 * Prepares the ground under a building and plants its front garden. Lay chooses between three
 * states: fully paved from level 3 or during construction, a marked-out empty plot at level 0, and
 * grass with a path towards the stadium in between. Shapes are painted from the largest to the
 * smallest, so a kerb shows as a rim around its paving. All is measured from the middle of the
 * lot, with the front at negative z.
 */
using System.Numerics;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>The piece of land that a building stands on: mown at first, paved as the building grows.</summary>
internal static class Lot
{
    public const float Width = 77;
    public const float Depth = 61;

    /// <summary>The level from which on all of it is used.</summary>
    public const int PavedFrom = 3;

    public static void Lay(Structure at, Look look)
    {
        var (level, isConstruction) = (look.Level, look.IsConstruction);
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
            // Marks the corners of the 32 by 22 m plot that the line below goes round.
            foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) }) at.Solid.Post(x * 16, z * 11, 0.5f, 0, 1.6f, Tone.Wall);
            plan.Line(0x90FFFFFF, 0.4f, new(-16, -11), new(-16, 11), new(16, 11), new(16, -11), new(-16, -11));
            return;
        }
        var gate = GateTowardsStadium(look.Place);
        plan.Line(Tone.Kerb, 10.2f, Vector2.Zero, gate);
        plan.Line(Tone.Paving, 9, Vector2.Zero, gate);
        if (look.Facility == FacilityType.ParkingLot)
        {
            // A car park gets a road to the left edge in place of the paved forecourt.
            plan.Line(Tone.Road, 9, Vector2.Zero, new(-Width / 2 - 1, -2));
            return;
        }
        plan.Rect(Tone.Kerb, 0, -2, 37.2f, 27.2f);
        plan.Rect(Tone.Paving, 0, -2, 36, 26);
    }

    /// <summary>Where the path to the stadium has left the lot; to the south where there is none.</summary>
    private static Vector2 GateTowardsStadium(Matrix4x4 place)
    {
        // The stadium lies at the world's origin, so the translation of the inverse is its place
        // as seen from this lot.
        Matrix4x4.Invert(place, out var toLot);
        var way = new Vector2(toLot.Translation.X, toLot.Translation.Z);
        if (way.Length() < 1) return new Vector2(0, -Depth / 2);
        // Shrinks the way until it meets the nearer edge, then goes 15 % further to pass the
        // border. For (100, 50) the smaller ratio is 38.5 / 100, which gives about (44.3, 22.1). A
        // zero on one axis divides to infinity, so the other axis decides.
        return way * (1.15f * Math.Min(Width / 2 / Math.Abs(way.X), Depth / 2 / Math.Abs(way.Y)));
    }

    /// <summary>Beds with hedges and trees along the front.</summary>
    public static void Garden(Structure at, int level)
    {
        if (level <= PavedFrom) return;
        var z = -Depth / 2 + 4.5f;
        // The beds span 8 to 36 m on either side, leaving 16 m open in the middle for the way in.
        foreach (var side in new[] { -1, 1 })
        {
            at.Plan.Rect(Tone.Kerb, side * 22, z, 28, 5.6f);
            at.Plan.Rect(0xFF3E9A50, side * 22, z, 27, 4.6f);
            at.Solid.Box(side * 22, z - 1.7f, 26.5f, 1, 0, 0.9f, 0xFF3B8F4C, 0xFF4FAE5C, 0.2f);
            // One tree a bed at level 4 and four from level 7, filled from the left.
            for (var i = 0; i < Math.Min(4, level - 3); i++)
                at.Solid.Tree(new Vector2(side * 22 + (i - 1.5f) * 6.6f, z + 0.4f), 2f + 0.8f * at.Chance.NextSingle(), at.Chance);
        }
    }
}
