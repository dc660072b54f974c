/*
 * Builds the ring of seats, grass banks and roofs out of flat faces, segment by segment. Build
 * asks Stand.At how many rows a segment has and sends it to Bank or Lower, and to Upper as well if
 * it is roofed. These lay their surfaces through Ring, which turns distances beyond the field's
 * edge into corners by way of At. The static Reach and Height give the same outer measures to
 * callers that don't build, so they must follow any change to the sums in Lower and Upper.
 */
using System.Numerics;
using Quendrix.Engine.Solids;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>The ring of seats around the field.</summary>
internal sealed class Stands(Solid solid, SKColor clubColour, int level)
{
    /// <summary>
    /// Metres from the field's edge to the first row; the boards stand in front of it.
    /// </summary>
    private const float Front = 4.5f;
    private const float FrontHeight = 1.6f;
    private const float RowDepth = 1.5f;
    /// <summary>
    /// Upper rows rise more steeply, by UpperRise, over the same depth.
    /// </summary>
    private const float RowRise = 0.8f;
    private const float UpperRise = 1.15f;
    /// <summary>
    /// The flat part of a row's depth; the other 1.08 m slopes up as seats.
    /// </summary>
    private const float Walkway = 0.42f;
    private const float BackWall = 1.3f;

    /// <summary>From the last row below to the first above, and from the last to the roof.</summary>
    private const float Gallery = 3.8f;
    /// <summary>
    /// With Gallery this fixes the roof: for 8 rows below and 6 above, 1.6 + 6.4 + 3.8 + 6.9 + 4.2
    /// = 22.9 m.
    /// </summary>
    private const float Headroom = 4.2f;

    /// <summary>How far the ring reaches beyond the field's edge there.</summary>
    public static float Reach(int level, int segment)
    {
        // Mirrors the outer edge in Lower and Upper: 8 rows below reach 4.5 + 12 + 1.3 = 17.8 m.
        // An upper tier starts 1 m before the last lower row ends, so 6 rows there bring it to
        // 25.8 m. Without rows it is the end of the bank.
        var stand = Stand.At(level, segment);
        if (stand.Lower == 0) return 15;
        var lower = Front + stand.Lower * RowDepth + BackWall;
        return stand.Upper == 0 ? lower : lower - BackWall - 1 + stand.Upper * RowDepth + BackWall;
    }

    /// <summary>How high the ring is at its back.</summary>
    public static float Height(int level, int segment)
    {
        var stand = Stand.At(level, segment);
        if (stand.Lower == 0) return 0;
        var lower = FrontHeight + stand.Lower * RowRise;
        return stand.Upper == 0 ? lower + 1 : lower + Gallery + stand.Upper * UpperRise + Headroom;
    }

    /// <summary>
    /// Segments count from the positive x axis, and 10 is north, at positive z. Fractions fall
    /// inside a segment, and values below 0 or from 40 on simply wrap round, so callers may pass i
    /// + 1 for the last one.
    /// </summary>
    public static Vector3 At(float segment, float beyond, float height)
    {
        var angle = segment * MathF.Tau / Stand.Segments;
        return new Vector3(MathF.Cos(angle) * (CricketGround.RadiusX + beyond), height, MathF.Sin(angle) * (CricketGround.RadiusZ + beyond));
    }

    public void Build()
    {
        for (var i = 0; i < Stand.Segments; i++)
        {
            var stand = Stand.At(level, i);
            if (stand.Lower == 0) Bank(i);
            else Lower(i, stand);
            if (stand.Upper > 0) Upper(i, stand);
        }
    }

    /// <summary>A piece of the ring between two lines that run round it.</summary>
    private void Ring(int segment, SKColor color, float r0, float y0, float r1, float y1, Vector3? towards = null, float from = 0, float to = 1)
    {
        // Equal heights give a flat strip and equal distances an upright wall. The direction
        // defaults to up, so walls must pass their own.
        var (a, b, c, d) = (At(segment + from, r0, y0), At(segment + from, r1, y1), At(segment + to, r1, y1), At(segment + to, r0, y0));
        solid.Face(color, towards ?? Vector3.UnitY, a, b, c, d);
    }

    private static Vector3 Outwards(int segment) => At(segment + 0.5f, 0, 0);

    private static Vector3 Inwards(int segment) => -Outwards(segment);

    private void Bank(int i)
    {
        // At level 0 there isn't even a bank; the field lies open.
        if (level == 0) return;
        Ring(i, 0xFF3B9A55, 3.5f, 0, 10, 2.6f);
        Ring(i, 0xFF46A75E, 10, 2.6f, 11.5f, 2.6f);
        Ring(i, 0xFF358F50, 11.5f, 2.6f, 15, 0, Outwards(i) + Vector3.UnitY);
    }

    private void Lower(int i, Stand stand)
    {
        Ring(i, Tone.Concrete, Front, 0, Front, FrontHeight, Inwards(i));
        // From 6 rows on, the middle one becomes a walkway: row 4 of 8, counted from 0. It takes
        // the same depth and rise as a row of seats, so Reach and Height still hold.
        var aisle = stand.Lower >= 6 ? stand.Lower / 2 : -1;
        var (r, y) = (Front, FrontHeight);
        for (var row = 0; row < stand.Lower; row++, r += RowDepth, y += RowRise)
        {
            if (row == aisle)
            {
                Ring(i, Tone.Wall, r, y, r + RowDepth - 0.1f, y);
                Ring(i, Tone.Concrete, r + RowDepth - 0.1f, y, r + RowDepth, y + RowRise, Inwards(i));
            }
            else Row(i, r, y, RowRise);
        }
        // After the loop r and y mark the end of the last row, so the stairs span the whole slope.
        Stairs(i, Front, FrontHeight, r, y, Stand.At(level, (i + Stand.Segments - 1) % Stand.Segments).Lower > 0);
        var outer = r + BackWall;
        // With an upper tier the back wall and facade are left to Upper, which raises them to the
        // roof.
        if (stand.Upper == 0)
        {
            Ring(i, Tone.Concrete, r, y, r, y + 1, Inwards(i));
            Ring(i, Tone.Wall, r, y + 1, outer, y + 1);
            Facade(i, outer, 0, y + 1);
        }
        Ends(i, static stand => stand.Lower, side =>
        [
            At(side, Front, 0), At(side, Front, FrontHeight + 0.3f), At(side, r, y + 1), At(side, outer, y + 1), At(side, outer, 0),
        ]);
    }

    private void Row(int i, float r, float y, float rise)
    {
        Ring(i, Tone.Wall, r, y, r + Walkway, y);
        Ring(i, clubColour, r + Walkway, y, r + RowDepth, y + rise);
    }

    /// <summary>Between two segments.</summary>
    private void Stairs(int i, float r0, float y0, float r1, float y1, bool isBetween)
    {
        const float half = 0.045f;
        // Lies 0.12 above the rows to show on top of them. It straddles the border if the previous
        // segment has seats too; otherwise it starts at the border, so as not to hang over the
        // open end.
        Ring(i, Tone.Wall, r0, y0 + 0.12f, r1, y1 + 0.12f, from: isBetween ? -half : 0, to: half);
    }

    private void Upper(int i, Stand stand)
    {
        var lowerEnd = Front + stand.Lower * RowDepth;
        var gallery = FrontHeight + stand.Lower * RowRise;
        // Starts 1 m before the lower rows end, so the tier juts out over the last of them.
        var (r, y) = (lowerEnd - 1, gallery + Gallery);
        var front = r;
        Ring(i, 0xFF55636A, lowerEnd + 0.9f, gallery, lowerEnd + 0.9f, y, Inwards(i));
        Ring(i, Tone.Concrete, lowerEnd, gallery, lowerEnd + 0.9f, gallery);
        Ring(i, Tone.Wall, front, y - 1.3f, front, y + 0.8f, Inwards(i));
        Ring(i, clubColour, front - 0.08f, y - 0.6f, front - 0.08f, y + 0.2f, Inwards(i));
        Ring(i, Tone.Wall, front, y + 0.8f, front + 0.3f, y + 0.8f);
        // The rows lie 0.3 further back than r to leave room for the parapet.
        for (var row = 0; row < stand.Upper; row++, r += RowDepth, y += UpperRise) Row(i, r + 0.3f, y, UpperRise);
        Stairs(i, front + 0.3f, gallery + Gallery, r + 0.3f, y, Stand.At(level, (i + Stand.Segments - 1) % Stand.Segments).Upper > 0);
        var (outer, roof) = (r + BackWall, y + Headroom);
        Ring(i, Tone.Steel, r + 0.3f, y, r + 0.3f, roof, Inwards(i));
        Facade(i, outer, 0, roof);
        Roof(i, front - 1.5f, outer + 0.9f, roof);
        Ends(i, static stand => stand.Upper, side =>
        [
            At(side, front, gallery + 2.5f), At(side, front, gallery + 4.6f), At(side, r, y + 1.2f), At(side, outer, roof), At(side, outer, gallery + 2.5f),
        ]);
        // The first outline closes the side of the tier itself, this one the block beneath it down
        // to the ground.
        Ends(i, static stand => stand.Upper, side =>
        [
            At(side, lowerEnd + 0.9f, 0), At(side, lowerEnd + 0.9f, gallery + 2.5f), At(side, outer, gallery + 2.5f), At(side, outer, 0),
        ]);
    }

    private void Roof(int i, float front, float back, float height)
    {
        var rise = height + 1.6f;
        // The glass takes the front 22 % and drops 0.35 of the 1.6 m fall, so both parts keep
        // nearly the same slope.
        var glass = float.Lerp(front, back, 0.22f);
        Ring(i, Tone.PaleGlass, front, rise, glass, rise - 0.35f);
        Ring(i, 0xFFFBF9F4, glass, rise - 0.35f, back, height);
        Ring(i, Tone.Wall, front, rise - 0.9f, front, rise, Inwards(i));
        Ring(i, Tone.Steel, back, height - 0.8f, back, height, Outwards(i));
        Ends(i, static stand => stand.Upper,
            side => [At(side, front, rise - 0.9f), At(side, front, rise), At(side, back, height), At(side, back, height - 0.8f)]);
        solid.Beam(At(i, front + 0.4f, rise + 0.15f), At(i, back, height + 0.15f), 0.45f, Tone.Steel);
        // Flags stand on even segments from 2 to 18, the northern half, where these have a roof.
        if (i % 2 == 0 && Math.Abs(i - 10) < 9) solid.Flag(At(i, back - 1, height), 6.5f, clubColour, 1.25f);
    }

    /// <summary>The wall that looks away from the field, with windows in each storey and gates below.</summary>
    private void Facade(int i, float r, float bottom, float top)
    {
        var outwards = Outwards(i);
        Ring(i, Tone.Plinth, r, bottom, r, top, outwards);
        // Every fifth segment is a gate, eight in the full ring.
        var isGate = i % 5 == 0;
        Ring(i, isGate ? clubColour : Tone.Glass, r + 0.12f, 0.4f, r + 0.12f, Math.Min(3.6f, top - 1.2f), outwards, 0.18f, 0.82f);
        // A storey of windows is added while 2.6 m remain above its sill: four storeys for a top
        // of 22.9 m, none for 5.8 m.
        for (var y = 5.4f; y + 2.6f < top; y += 4.2f)
        {
            Ring(i, Tone.Glass, r + 0.12f, y, r + 0.12f, y + 2, outwards, 0.05f, 0.48f);
            Ring(i, Tone.Glass, r + 0.12f, y, r + 0.12f, y + 2, outwards, 0.52f, 0.95f);
            Ring(i, Tone.Wall, r + 0.3f, y - 1.1f, r + 0.3f, y - 0.3f, outwards);
        }
        // Only roofed segments get this high; the tallest without a roof ends at 9.8 m.
        if (top > 12) Ring(i, clubColour, r + 0.3f, top - 2.4f, r + 0.3f, top - 1.2f, outwards);
    }

    /// <summary>Closes the sides where a neighbour has less.</summary>
    private void Ends(int i, Func<Stand, int> rows, Func<int, Vector3[]> outline)
    {
        // Only the segment with more rows draws the wall, so equal neighbours leave none between
        // them. At level 1 seats fill segments 6 to 13, and the ends are closed at borders 6 and
        // 14.
        var own = rows(Stand.At(level, i));
        var along = At(i + 1, 0, 0) - At(i, 0, 0);
        if (rows(Stand.At(level, (i + 1) % Stand.Segments)) < own) solid.Face(Tone.Wall, along, outline(i + 1));
        if (rows(Stand.At(level, (i + Stand.Segments - 1) % Stand.Segments)) < own) solid.Face(Tone.Wall, -along, outline(i));
    }
}
