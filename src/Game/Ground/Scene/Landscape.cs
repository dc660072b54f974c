using System.Numerics;
using Quendrix.Engine.Solids;
using Quendrix.Game.Ground.Scene.Buildings;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>What lies around the buildings: lawn, river, roads, paths, and the trees between.</summary>
internal static class Landscape
{
    /// <summary>Beyond this many metres from the middle there is nothing but the page's green.</summary>
    public const int Reach = 420;

    private static readonly Vector2[] River =
        [new(-430, 330), new(-298, 268), new(-162, 216), new(-70, 228), new(21, 252), new(120, 262), new(215, 258), new(330, 225), new(440, 170)];

    private static readonly Vector2[] SouthRoad =
        [new(-440, -262), new(-290, -232), new(-149, -206), new(-3, -187), new(105, -181), new(230, -196), new(340, -236), new(440, -290)];

    private static readonly Vector2[] WestRoad =
    [
        new(-182, 118), new(-205, 112), new(-222, 88), new(-226, 40), new(-222, -60), new(-232, -140), new(-240, -222),
    ];

    /// <summary>What lies around every ground: meadows, roads and water.</summary>
    public static Plan Floor { get; } = Lay();

    /// <summary>Of a tree.</summary>
    public static void Shadow(Plan plan, Vector2 foot, float radius)
    {
        var sun = Daylight.TowardsSun;
        var way = new Vector2(-sun.X, -sun.Z) / sun.Y;
        plan.Place = Matrix4x4.CreateRotationY(-MathF.Atan2(way.Y, way.X)) * Matrix4x4.CreateTranslation(foot.X, 0, foot.Y);
        plan.Oval(0x700B3A2C, way.Length() * radius * 1.5f, 0, radius / sun.Y, radius);
        plan.Oval(0x280B3A2C, 0, 0, radius * 0.7f, radius * 0.7f);
        plan.Place = Matrix4x4.Identity;
    }

    private static Plan Lay()
    {
        var plan = new Plan();
        for (var x = -Reach; x < Reach; x += 64) plan.Rect(Tone.LawnStripe, x + 16, 0, 32, 2 * Reach);
        plan.Curve(Tone.Earth, 43, River);
        plan.Curve(Tone.River, 39, River);
        plan.Curve(0xFF48A3B2, 26, River);
        plan.Curve(Tone.Kerb, 17.5f, WestRoad);
        plan.Curve(Tone.Kerb, 27, SouthRoad);
        plan.Curve(Tone.Road, 14.5f, WestRoad);
        plan.Curve(Tone.Road, 23.5f, SouthRoad);
        plan.Curve(Tone.Kerb, 0.5f, SouthRoad, [6, 7]);
        plan.Curve(Tone.Kerb, 0.4f, WestRoad, [4, 6]);
        foreach (var site in Site.All) Path(plan, site.Middle * 0.86f, site.Middle * 0.5f, 9);
        plan.Rect(Tone.Kerb, 0, -127, 28, 98);
        plan.Rect(Tone.Paving, 0, -127, 26, 98);
        foreach (var (place, radius) in Trees()) Shadow(plan, place, radius);
        return plan;
    }

    public static void Fill(Solid solid, SKColor clubColour)
    {
        var chance = new Random(11);
        Avenue(solid, clubColour, chance);
        Traffic(solid, chance);
        Groves(solid, chance);
        Boats(solid, chance);
    }

    /// <summary>Tells where trees stand, so that their shadows can be painted.</summary>
    public static IEnumerable<(Vector2 Place, float Radius)> Trees()
    {
        var chance = new Random(5);
        for (var i = 0; i < 900; i++)
        {
            var angle = chance.NextSingle() * MathF.Tau;
            var away = 122 + 250 * MathF.Sqrt(chance.NextSingle());
            var place = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * away;
            var radius = 3.6f + 2.6f * chance.NextSingle();
            if (IsGrove(place) && IsFree(place, radius + 2)) yield return (place, radius);
        }
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 7; i++) yield return (new Vector2(side * (17.5f + i % 2 * 2.5f), -110 - i * 9), 3.2f + i % 3 * 0.5f);
    }

    private static void Path(Plan plan, Vector2 from, Vector2 to, float width)
    {
        if (from == to) return;
        plan.Line(Tone.Kerb, width + 1.2f, from, to);
        plan.Line(Tone.Paving, width, from, to);
    }

    /// <summary>Trees like company: they stand in clumps.</summary>
    private static bool IsGrove(Vector2 place) =>
        MathF.Sin(place.X * 0.031f + 1.3f) + MathF.Sin(place.Y * 0.037f + 0.4f) + MathF.Sin((place.X + place.Y) * 0.019f) > 0.25f;

    private static bool IsFree(Vector2 place, float room)
    {
        if (Distance(place, River) < 21 + room || Distance(place, SouthRoad) < 13 + room || Distance(place, WestRoad) < 9 + room)
            return false;
        if (Math.Abs(place.X) < 24 && place.Y < 0) return false;
        foreach (var site in Site.All)
        {
            if (site.Middle == Vector2.Zero) continue;
            var away = Vector2.Abs(place - site.Middle);
            if (away.X < Lot.Width / 2 + room + 5 && away.Y < Lot.Depth / 2 + room + 5) return false;
            if (Distance(place, [site.Middle, Vector2.Zero]) < 5 + room) return false;
        }
        return true;
    }

    private static float Distance(Vector2 place, Vector2[] line)
    {
        var least = float.MaxValue;
        for (var i = 0; i + 1 < line.Length; i++)
        {
            var way = line[i + 1] - line[i];
            var along = Math.Clamp(Vector2.Dot(place - line[i], way) / way.LengthSquared(), 0, 1);
            least = Math.Min(least, Vector2.Distance(place, line[i] + way * along));
        }
        return least;
    }

    private static void Groves(Solid solid, Random chance)
    {
        foreach (var (place, radius) in Trees()) solid.Tree(place, radius, chance);
    }

    private static void Avenue(Solid solid, SKColor clubColour, Random chance)
    {
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++) solid.Flag(new(side * 12.2f, 0, -107 - i * 15), 9, clubColour, 1.5f);
        solid.Crowd(70, 0, -138, 20, 70, chance);
    }

    private static void Traffic(Solid solid, Random chance)
    {
        for (var i = 0; i < 22; i++)
        {
            var (place, way) = Along(SouthRoad, (i + chance.NextSingle() * 0.7f) / 22);
            var lane = i % 2 == 0 ? 5.5f : -5.5f;
            solid.Car(place + new Vector2(way.Y, -way.X) * lane, float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)), chance);
        }
        for (var i = 0; i < 5; i++)
        {
            var (place, way) = Along(WestRoad, 0.2f + i * 0.16f);
            solid.Car(place + new Vector2(way.Y, -way.X) * (i % 2 == 0 ? 3.4f : -3.4f), float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)), chance);
        }
    }

    private static void Boats(Solid solid, Random chance)
    {
        for (var i = 0; i < 7; i++)
        {
            var (place, way) = Along(River, 0.2f + i * 0.1f);
            var before = solid.Place;
            solid.Place = Matrix4x4.CreateRotationY(MathF.Atan2(way.X, way.Y))
                * Matrix4x4.CreateTranslation(place.X + way.Y * (i % 3 - 1) * 9, 0, place.Y - way.X * (i % 3 - 1) * 9) * before;
            solid.Prism([new(-1, -4), new(-1.2f, 2), new(0, 5), new(1.2f, 2), new(1, -4)], 0, 0.9f, 0xFFB4552F, 0xFFD98F55);
            solid.Person(new(0, -1.5f), chance);
            solid.Person(new(0, 1), chance);
            solid.Place = before;
        }
    }

    private static (Vector2 Place, Vector2 Way) Along(Vector2[] line, float share)
    {
        var at = Math.Clamp(share, 0, 0.999f) * (line.Length - 1);
        var i = (int)at;
        var (a, b) = (line[i], line[i + 1]);
        var (before, after) = (line[Math.Max(0, i - 1)], line[Math.Min(line.Length - 1, i + 2)]);
        var t = at - i;
        var (p, q) = (a + (b - before) / 6, b - (after - a) / 6);
        var u = 1 - t;
        var place = u * u * u * a + 3 * u * u * t * p + 3 * u * t * t * q + t * t * t * b;
        return (place, Vector2.Normalize(u * u * (p - a) + 2 * u * t * (q - p) + t * t * (b - q)));
    }
}
