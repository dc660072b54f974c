/*
 * Draws the parking area for a level as ground markings, parked cars and, from level 5, a block of
 * raised decks. Build picks the ground size, the share of filled places and the rows, then stacks
 * the decks from the lowest up and adds stairs and, from two decks on, a ramp. Rows places cars on
 * the ground and on the top deck alike. Floor heights are the deck number times DeckHeight, and
 * Deck, Stairs and Ramp must all keep to that.
 */
using System.Numerics;

namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>Rows of places for cars, and with the years decks above them.</summary>
internal static class CarPark
{
    private const float DeckHeight = 3.6f;
    private const float DeckWidth = 74;
    private const float DeckDepth = 30;

    /// <summary>Where the deck's middle lies.</summary>
    private const float DeckAt = 13.5f;

    /// <summary>
    /// Indexed by level, 0 to 10: levels 5 and 6 have one deck, level 10 has five.
    /// </summary>
    private static readonly int[] Decks = [0, 0, 0, 0, 0, 1, 1, 2, 3, 4, 5];

    public static void Build(Structure at, int level, bool isConstruction)
    {
        if (level == 0) return;
        var (width, depth) = level < 3 ? (20f + 12 * level, 24f) : (Lot.Width, Lot.Depth);
        if (!isConstruction)
        {
            at.Plan.Rect(Tone.Kerb, 0, 0, width + 1.6f, depth + 1.6f);
            at.Plan.Rect(level == 1 ? Tone.Earth : Tone.Asphalt, 0, 0, width, depth);
        }
        var decks = Decks[level];
        var fill = 0.45f + 0.03f * level;
        // Once there are decks, the ground rows end at z = -5, because the decks cover z from -1.5
        // to 28.5.
        if (level < 3) Rows(at, 0, width - 4, fill, -7, 7);
        else if (decks == 0) Rows(at, 0, width - 5, fill, -24, -9, -3, 12, 18);
        else Rows(at, 0, width - 5, fill, -25, -11, -5);
        for (var deck = 1; deck <= decks; deck++) Deck(at, deck, deck == decks, fill);
        if (decks == 0) return;
        Stairs(at, decks);
        if (decks > 1) Ramp(at, decks);
    }

    private static void Rows(Structure at, float height, float width, float fill, params ReadOnlySpan<float> rows)
    {
        foreach (var z in rows)
            for (var x = -width / 2 + 1.5f; x <= width / 2 - 1.5f; x += 3)
            {
                // Lines on the plan carry no height, so the raised rows get theirs from Deck
                // instead.
                if (height == 0) at.Plan.Line(0x88FFFFFF, 0.2f, new(x - 1.5f, z - 2.6f), new(x - 1.5f, z + 2.6f));
                if (at.Chance.NextSingle() < fill) at.Solid.Car(new(x, z), at.Chance.Next(2) * 180, at.Chance, height);
            }
    }

    private static void Deck(Structure at, int deck, bool isTop, float fill)
    {
        var (solid, top) = (at.Solid, deck * DeckHeight);
        solid.Box(0, DeckAt, DeckWidth, DeckDepth, top - 0.7f, top, Tone.Concrete, Tone.Asphalt);
        for (var side = 0; side < 4; side++)
        {
            var length = side % 2 == 0 ? DeckWidth : DeckDepth;
            solid.OnWall(0, DeckAt, DeckWidth, DeckDepth, side, -length / 2, length / 2, top - 0.9f, top + 0.9f, Tone.Wall, 0.1f);
        }
        foreach (var z in new[] { DeckAt - DeckDepth / 2, DeckAt + DeckDepth / 2 })
            solid.Box(0, z, DeckWidth, 0.5f, top, top + 0.9f, Tone.Wall);
        foreach (var x in new[] { -DeckWidth / 2, DeckWidth / 2 }) solid.Box(x, DeckAt, 0.5f, DeckDepth, top, top + 0.9f, Tone.Wall);
        for (var x = -DeckWidth / 2 + 1; x <= DeckWidth / 2; x += 9)
            solid.Post(x, DeckAt - DeckDepth / 2 + 0.6f, 0.9f, top - DeckHeight, top - 0.7f, Tone.Concrete);
        solid.Box(0, DeckAt + 2, DeckWidth - 6, DeckDepth - 8, top - DeckHeight, top - 0.7f, Tone.Dark);
        // A lower deck is filled by the dark block of the deck above it, so lines and cars are
        // made for the top one alone.
        if (!isTop) return;
        // Starts at x = -33, just as Rows does for a width of 69, so that a line at x - 1.5 falls
        // on the edge of a place. The four z values, 2.5 to 23.5, must match those handed to Rows
        // below.
        for (var z = DeckAt - 11; z < DeckAt + 12; z += 7)
            for (var x = -DeckWidth / 2 + 4; x < DeckWidth / 2 - 2; x += 3)
                solid.Roof(x - 1.5f, z, 0.2f, 5, top, Tone.Wall);
        Rows(at, top, DeckWidth - 5, fill, DeckAt - 11, DeckAt - 4, DeckAt + 3, DeckAt + 10);
    }

    private static void Stairs(Structure at, int decks)
    {
        // One storey higher than the top deck, so that the stairs come out on it.
        var top = decks * DeckHeight + 3.6f;
        at.Solid.Box(-33, -2.5f, 6, 5, 0, top, Tone.Wall, Tone.Wall, 0.35f);
        at.Solid.OnWall(-33, -2.5f, 6, 5, 0, -1.8f, 1.8f, 0.5f, top - 1, Tone.Glass);
        at.Solid.OnWall(-33, -2.5f, 6, 5, 0, -3, 3, top - 1.9f, top - 0.5f, at.ClubColour, 0.3f);
    }

    /// <summary>Leads round and round to the decks.</summary>
    private static void Ramp(Structure at, int decks)
    {
        const int sides = 18;
        const float x = 31, z = -7, outer = 7.5f, inner = 3.2f;
        // A full turn climbs one deck: a step rises 3.6 / 18 = 0.2 m, so step 18 begins at the
        // first deck's height and at the angle where step 0 began.
        for (var i = 0; i < sides * decks; i++)
        {
            var (a, b) = (i * MathF.Tau / sides, (i + 1) * MathF.Tau / sides);
            var (low, high) = (i * DeckHeight / sides, (i + 1) * DeckHeight / sides);
            at.Solid.Face(Tone.Asphalt, Vector3.UnitY, At(a, inner, low), At(a, outer, low), At(b, outer, high), At(b, inner, high));
            var outwards = new Vector3(MathF.Cos(a), 0, MathF.Sin(a));
            at.Solid.Face(Tone.Wall, outwards, At(a, outer, low - 0.8f), At(a, outer, low + 0.9f), At(b, outer, high + 0.9f), At(b, outer, high - 0.8f));
            const float inside = outer - 0.2f;
            at.Solid.Face(Tone.Wall, -outwards, At(a, inside, low), At(a, inside, low + 0.9f), At(b, inside, high + 0.9f), At(b, inside, high));
        }

        static Vector3 At(float angle, float radius, float height) =>
            new(x + radius * MathF.Cos(angle), height, z + radius * MathF.Sin(angle));
    }
}
