/*
 * Draws the whole stadium around the origin: ground, stands, players, broadcasting gear and
 * visitors, each growing with its own level. Build paints the plaza first and the turf over it,
 * then adds the solid parts. Places around the field come from Stands.At, which takes a segment of
 * the ring and a distance beyond the field's edge, while Stands.Reach and Stands.Height tell how
 * much room the stands take. IsWithin, Covers and Outline answer questions about the same shape
 * without drawing, so they must change together with it. Build also leaves anchors for the
 * stadium, the field and broadcasting.
 */
using System.Numerics;
using Quendrix.Engine.Solids;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>The field with its stands, and all that is needed to show a match to those at home.</summary>
internal static class CricketGround
{
    /// <summary>
    /// Half the field's extent along x and z. The stands, boards, plaza and hit tests are all
    /// measured from this oval, so a change here moves them together.
    /// </summary>
    public const float RadiusX = 72;
    public const float RadiusZ = 66;

    /// <summary>
    /// Places as x and z in metres from the middle of the pitch. The last one stands behind the
    /// stumps at z = -10.
    /// </summary>
    private static readonly Vector2[] Fielders =
        [
            new(4, 21), new(-12, 16), new(33, 30), new(-38, 26), new(46, -6), new(29, -22), new(6, -40), new(-24, -47), new(-44, -12), new(-3, 11.5f),
            new(1, -13),
        ];

    public static void Build(Structure at, int level, int field, int broadcasting)
    {
        Plaza(at, level);
        Turf(at.Plan, field);
        new Stands(at.Solid, at.ClubColour, level).Build();
        if (level > 0) Boards(at, level);
        if (level is 1 or 2) Pavilion(at, level);
        for (var i = 0; i < 4 && level >= 3; i++)
        {
            var segment = 5 + i * 10;
            // Roofed segments carry no floodlight mast, and level 3 has just the two northern
            // ones. This gives two masts at level 3, four at level 4, two from 5 to 8, and none
            // from 9 on, when all four segments have a roof.
            if (Stand.At(level, segment).Upper > 0 || level == 3 && i > 1) continue;
            var foot = Stands.At(segment, Stands.Reach(level, segment) + 5, 0);
            at.Solid.Floodlight(new Vector2(foot.X, foot.Z), 36, Vector2.Zero);
        }
        Players(at);
        if (field >= 3) SightScreens(at.Solid);
        Broadcast(at, level, broadcasting);
        Visitors(at, level);
        // Two metres in from the back of segment 13, a little off the north, at the height of the
        // stand there.
        at.Anchors[FacilityType.Stadium] = Stands.At(13, Stands.Reach(level, 13) - 2, Stands.Height(level, 13));
        at.Anchors[FacilityType.Field] = new Vector3(0, 0, -18);
    }

    /// <summary>Tells whether a place lies over the field or so many metres beyond it at most.</summary>
    public static bool IsWithin(Vector3 place, float beyond) =>
        new Vector2(place.X / (RadiusX + beyond), place.Z / (RadiusZ + beyond)).Length() < 1;

    /// <summary>Tells whether a place belongs to the stadium: to its stands, or to the floor within and around them.</summary>
    public static bool Covers(int level, Vector3 place)
    {
        // Points on the ground are tested against one wide oval; raised points must hit the stand
        // of their own segment.
        if (place.Y == 0) return IsWithin(place, 34);
        // Dividing by the radii undoes the stretch of the oval, so the angle agrees with Stands.At
        // on the field's edge. The result runs from -0.5 to 0.5 of a turn.
        var turn = MathF.Atan2(place.Z / RadiusZ, place.X / RadiusX) / MathF.Tau;
        // Negative turns are moved up by one, and the remainder brings a turn that rounds to
        // exactly 1 back to segment 0. A place straight north has turn 0.25 and falls in segment
        // 10.
        var segment = (int)((turn < 0 ? turn + 1 : turn) * Stand.Segments) % Stand.Segments;
        return place.Y <= Stands.Height(level, segment) && IsWithin(place, Stands.Reach(level, segment)) && !IsWithin(place, 4);
    }

    /// <summary>What is marked of it: the field alone, or all.</summary>
    public static IEnumerable<Vector2> Outline(FacilityType facility)
    {
        var beyond = facility == FacilityType.Field ? 1 : 44;
        // Two points a segment give 80 in all. The last lies half a segment before the first, so
        // the outline isn't closed by a repeated point.
        return Enumerable.Range(0, 2 * Stand.Segments).Select(i => Stands.At(i / 2f, beyond, 0)).Select(static place => new Vector2(place.X, place.Z));
    }

    private static void Plaza(Structure at, int level)
    {
        var plan = at.Plan;
        // Metres of paving beyond the field's edge; at level 0 there is none.
        var reach = level switch { 0 => 0f, < 3 => 23, _ => 42 };
        if (reach == 0) return;
        plan.Oval(Tone.Kerb, 0, 0, RadiusX + reach + 1, RadiusZ + reach + 1);
        plan.Oval(Tone.Paving, 0, 0, RadiusX + reach, RadiusZ + reach);
        for (var i = 0; i < Stand.Segments; i++)
        {
            var (a, b) = (Stands.At(i, 10, 0), Stands.At(i, reach - 0.2f, 0));
            plan.Line(Tone.Joint, 0.25f, new(a.X, a.Z), new(b.X, b.Z));
        }
        if (reach > 30) plan.Oval(Tone.Joint, 0, 0, RadiusX + 32, RadiusZ + 32, 0.25f);
        // Has to come after the joints, as it covers their inner ends. Its 15 m is also the reach
        // of a grass bank, so the banks rise from green ground.
        if (level < 3) plan.Oval(0xFF3B9A55, 0, 0, RadiusX + 15, RadiusZ + 15);
    }

    /// <summary>The better the field, the finer it is mown.</summary>
    private static void Turf(Plan plan, int field)
    {
        const float rope = 4;
        plan.Oval(0xFF2C9149, 0, 0, RadiusX + 4.6f, RadiusZ + 4.6f);
        // The ovals are laid from the largest to the smallest, and the stripes go between this
        // base and the boundary line, which would otherwise be painted over.
        plan.Oval(field == 0 ? 0xFF45A05C : Tone.Field, 0, 0, RadiusX + 1, RadiusZ + 1);
        Stripes(plan, field);
        plan.Oval(Tone.Line, 0, 0, RadiusX - rope, RadiusZ - rope, 0.9f);
        if (field >= 2) plan.Oval(Tone.Line, 0, 0, 27.5f, 25.5f, 0.55f, [3, 2.2f]);
        Square(plan, field);
    }

    private static void Stripes(Plan plan, int field)
    {
        if (field == 0) return;
        // The count is odd, so painting every other stripe gives both ends of the field the same
        // shade. With 7 stripes, four are painted, each 132 / 7 = 18.9 m wide.
        var count = field switch { < 3 => 7, < 6 => 11, < 9 => 13, _ => 17 };
        var width = 2 * RadiusZ / count;
        var corners = new Vector2[20];
        for (var i = 0; i < count; i += 2)
        {
            for (var j = 0; j < 10; j++)
            {
                // Ten steps run along the stripe's right edge while the mirrored points fill the
                // array from its end, so the 20 corners go round the shape in order.
                var z = -RadiusZ + (i + j / 9f) * width;
                // Half the oval's width at this z. At the outermost edges rounding can push the
                // term just below zero, and the root of that would be NaN.
                var x = RadiusX * MathF.Sqrt(Math.Max(0, 1 - z * z / (RadiusZ * RadiusZ)));
                (corners[j], corners[19 - j]) = (new Vector2(x, z), new Vector2(-x, z));
            }
            plan.Fill(Tone.FieldStripe, corners);
        }
        if (field < 8) return;
        // Four rings over the stripes, with x radii of 64, 53.2, 42.4 and 31.6.
        for (var i = 0; i < 7; i += 2) plan.Oval(0x12FFFFFF, 0, 0, RadiusX - 8 - i * 5.4f, RadiusZ - 8 - i * 5, 5);
    }

    private static void Square(Plan plan, int field)
    {
        plan.Rect(0xFF5BC474, 0, 0, 27, 25);
        // The centres come to -11, -6.4, 6.6 and 11.2, which leaves the middle free for the pitch
        // in play.
        for (var i = 0; i < 4; i++) plan.Rect(0xFF74CE88, i < 2 ? -11 + i * 4.6f : 1.8f + i * 4.6f - 4.6f + 0.2f, 0, 2.6f, 22);
        plan.Rect(field < 2 ? 0xFFC9B98A : Tone.Pitch, 0, 0, 3.6f, 22);
        foreach (var end in new[] { -1, 1 })
        {
            plan.Line(Tone.Line, 0.2f, new(-1.8f, end * 8.9f), new(1.8f, end * 8.9f));
            // The stumps that Players sets up stand on this line, at z = 10 and -10, so the two
            // must move together.
            plan.Line(Tone.Line, 0.2f, new(-1.3f, end * 10), new(1.3f, end * 10));
        }
    }

    private static void Players(Structure at)
    {
        foreach (var place in Fielders) at.Solid.Person(place, at.Chance, at.ClubColour);
        at.Solid.Person(new(0.8f, 8.6f), at.Chance, Tone.Wall);
        at.Solid.Person(new(-1, -8.8f), at.Chance, Tone.Wall);
        at.Solid.Person(new(2.4f, -11), at.Chance, Tone.Dark);
        at.Solid.Person(new(17, 3), at.Chance, Tone.Dark);
        foreach (var end in new[] { -10, 10 })
            for (var i = -1; i < 2; i++) at.Solid.Post(i * 0.2f, end, 0.1f, 0, 0.8f, Tone.Gold);
    }

    private static void Boards(Structure at, int level)
    {
        for (var i = 0; i < Stand.Segments; i++)
        {
            // Before level 3 boards stand only in front of seats; from then on they go all the way
            // round.
            if (level < 3 && Stand.At(level, i).Lower == 0) continue;
            // Two neighbouring segments share a colour, so the pattern of five repeats every ten
            // segments, four times round the ring.
            var color = (i / 2 % 5) switch { 0 => at.ClubColour, 1 => Tone.Wall, 2 => Tone.Gold, 3 => Tone.Dark, _ => Tone.Wall };
            var (a, b) = (Stands.At(i, 2.4f, 0), Stands.At(i + 1, 2.4f, 0));
            var up = new Vector3(0, 1.1f, 0);
            // The ring is centred on the origin, so -a points to the field and a points away from
            // it.
            at.Solid.Face(color, -a, a, a + up, b + up, b);
            var (c, d) = (Stands.At(i, 2.8f, 0), Stands.At(i + 1, 2.8f, 0));
            at.Solid.Face(Tone.Concrete, Vector3.UnitY, a + up, c + up, d + up, b + up);
            at.Solid.Face(Tone.Concrete, a, c, c + up, d + up, d);
        }
    }

    /// <summary>Where a young club changes and has its tea.</summary>
    private static void Pavilion(Structure at, int level)
    {
        // The front wall lies at RadiusZ + 15, just where a grass bank ends, so the house stands
        // clear of the ring.
        var (width, z) = (14f + 6 * level, RadiusZ + 19);
        at.Solid.Box(0, z, width, 8, 0, 4.4f, Tone.Wall);
        at.Solid.Windows(0, z, width, 8, 1, 3.2f, Tone.Glass, 3, 0.8f);
        var (left, right) = (-width / 2 - 1, width / 2 + 1);
        at.Solid.Face(0xFFB5533F, new(0, 1, -1), new(left, 4.3f, z - 5.5f), new(left, 8, z), new(right, 8, z), new(right, 4.3f, z - 5.5f));
        at.Solid.Face(0xFFB5533F, new(0, 1, 1), new(left, 4.3f, z + 5.5f), new(left, 8, z), new(right, 8, z), new(right, 4.3f, z + 5.5f));
        // The gable sits flush with the house wall, while the roof overhangs it by 1 m, and it
        // ends at 7.6 to stay under the ridge at 8.
        at.Solid.Face(Tone.Wall, -Vector3.UnitX, new(left + 1, 4.3f, z - 4), new(left + 1, 7.6f, z), new(left + 1, 4.3f, z + 4));
        at.Solid.Face(Tone.Wall, Vector3.UnitX, new(right - 1, 4.3f, z - 4), new(right - 1, 7.6f, z), new(right - 1, 4.3f, z + 4));
        at.Solid.Flag(new(0, 8, z), 5, at.ClubColour);
    }

    /// <summary>White walls behind the bowlers, so that batsmen see the ball.</summary>
    private static void SightScreens(Solid solid)
    {
        foreach (var end in new[] { -1, 1 }) solid.Box(0, end * (RadiusZ - 0.6f), 12, 0.6f, 0.5f, 3.6f, 0xFFFDFDFA);
    }

    private static void Broadcast(Structure at, int level, int broadcasting)
    {
        var solid = at.Solid;
        // Set first as a fallback at the first camera place. Screen overwrites it, and since the
        // screen at segment 16 is drawn last, that one keeps the anchor.
        at.Anchors[FacilityType.Broadcasting] = Stands.At(2.6f, 1, 4);
        // A tower is added at broadcasting levels 1, 3, 5 and 7; vans follow at 2, 4, 6 and 8.
        for (var i = 0; i < Math.Min(4, (broadcasting + 1) / 2); i++) CameraTower(solid, Stands.At(i * 10 + 2.6f, 1, 0), 3);
        if (broadcasting >= 7) Screen(at, level, 3, 14 + broadcasting * 0.7f);
        if (broadcasting >= 3) Screen(at, level, 16, 14 + broadcasting * 0.7f);
        for (var i = 0; i < Math.Min(4, broadcasting / 2); i++) Van(at, Stands.At(36.2f - i * 0.75f, 34, 0), i);
        if (broadcasting >= 9) Mast(solid, Stands.At(15.2f, 37, 0));
    }

    private static void CameraTower(Solid solid, Vector3 foot, float height)
    {
        solid.Post(foot.X, foot.Z, 1.6f, 0, height, Tone.Steel);
        solid.Box(foot.X, foot.Z, 2.2f, 2.2f, height, height + 0.3f, Tone.Concrete);
        solid.Box(foot.X, foot.Z, 0.8f, 1.3f, height + 0.9f, height + 1.8f, Tone.Dark);
    }

    /// <summary>Stands behind the stands, or on their roof, and looks over the field to the main entrance.</summary>
    private static void Screen(Structure at, int level, int segment, float width)
    {
        var isOnRoof = Stand.At(level, segment).Upper > 0;
        var reach = Stands.Reach(level, segment);
        var foot = Stands.At(segment + 0.5f, isOnRoof ? reach - 5 : reach + 2, 0);
        // On a roof the posts start at the stand's height and are 2 m long; otherwise they rise 11
        // m from the ground to lift the picture over the seats.
        var (bottom, low) = isOnRoof ? (Stands.Height(level, segment), Stands.Height(level, segment) + 2) : (0, 11);
        // A width of 16.1 at broadcasting level 3 gives a picture about 9 m high.
        var high = low + width * 0.56f;
        var before = at.Solid.Place;
        at.Anchors[FacilityType.Broadcasting] = foot with { Y = high };
        // Turns the screen about its own foot, then moves it there, then applies the placing
        // already in force. The angle makes its front, the side of negative z, look towards the
        // point (0, -60).
        at.Solid.Place = Matrix4x4.CreateRotationY(MathF.Atan2(foot.X, foot.Z + 60)) * Matrix4x4.CreateTranslation(foot) * before;
        at.Solid.Post(-width / 3, 0.4f, 1, bottom, low, Tone.Steel);
        at.Solid.Post(width / 3, 0.4f, 1, bottom, low, Tone.Steel);
        at.Solid.Box(0, 0.4f, width + 1.2f, 1.4f, low - 0.6f, high + 0.6f, Tone.Dark, bevel: 0.2f);
        at.Solid.OnWall(0, 0.4f, width + 1.2f, 1.4f, 0, -width / 2, width / 2, low, high, 0xFF2FA35A, 0.1f, shines: true);
        at.Solid.OnWall(0, 0.4f, width + 1.2f, 1.4f, 0, -width / 2, width / 2, low, low + 2, at.ClubColour, 0.16f, shines: true);
        at.Solid.OnWall(0, 0.4f, width + 1.2f, 1.4f, 0, -1.2f, 1.2f, low + 2.6f, high - 1, Tone.Pitch, 0.16f, shines: true);
        // Must be put back, or all that is drawn later would be turned and moved with the screen.
        at.Solid.Place = before;
    }

    private static void Van(Structure at, Vector3 foot, int index)
    {
        at.Solid.Box(foot.X, foot.Z, 8.5f, 2.9f, 0.5f, 3.9f, 0xFFF7F7F3, Tone.Concrete, 0.2f);
        at.Solid.OnWall(foot.X, foot.Z, 8.5f, 2.9f, 0, -4.1f, 4.1f, 1.4f, 2.2f, at.ClubColour, 0.06f);
        // Every other van, starting with the first, carries a dish on its roof.
        if (index % 2 != 0) return;
        at.Solid.Post(foot.X + 1.5f, foot.Z, 0.4f, 3.9f, 4.7f, Tone.Steel);
        at.Solid.Box(foot.X + 1.5f, foot.Z, 2.6f, 2.6f, 4.7f, 5.2f, Tone.Wall, bevel: 0.35f);
    }

    private static void Mast(Solid solid, Vector3 foot)
    {
        const float height = 58;
        solid.Box(foot.X, foot.Z, 7, 6, 0, 4, Tone.Wall, Tone.Concrete, 0.3f);
        const float piece = (height - 4) / 8;
        // Eight pieces of 6.75 m, each 0.2 thinner than the one below and in alternating colours,
        // end at 58 m.
        for (var i = 0; i < 8; i++)
            solid.Post(foot.X, foot.Z, 2.2f - 0.2f * i, 4 + i * piece, 4 + (i + 1) * piece, i % 2 == 0 ? Tone.Red : Tone.Wall);
        for (var i = 0; i < 3; i++) solid.Box(foot.X + 1.2f, foot.Z - 0.8f, 1.8f, 1.8f, 30 + i * 7, 31.8f + i * 7, Tone.Wall, bevel: 0.3f);
    }

    private static void Visitors(Structure at, int level)
    {
        if (level == 0) return;
        var (from, to) = level < 3 ? (17f, 21f) : (24f, 40f);
        for (var i = 0; i < 16 + 7 * level; i++)
        {
            var segment = at.Chance.NextSingle() * Stand.Segments;
            // Keeps people 3 m clear of the stand's back. At level 10 a roofed segment reaches
            // 31.8 m, so they stand between 34.8 and 40 m out.
            var inner = Math.Max(from, Stands.Reach(level, (int)segment) + 3);
            if (inner >= to) continue;
            var place = Stands.At(segment, float.Lerp(inner, to, at.Chance.NextSingle()), 0);
            at.Solid.Person(new(place.X, place.Z), at.Chance);
            if (at.Chance.Next(3) == 0) at.Solid.Person(new(place.X + 1, place.Z + 0.4f), at.Chance);
        }
    }
}
