using System.Numerics;
using Quendrix.Model.Squad.SquadValidation;
using SkiaSharp;

namespace Quendrix.Game.Squad.Fielding;

/// <summary>
/// The part of the field that belongs to a position: a piece of one of three rings around the middle. Within its ring it reaches halfway
/// to the neighbours.
/// </summary>
/// <param name="Ring">0 around the pitch, 2 along the rope.</param>
/// <param name="start_degree">0 to the right, 90 to the keeper's end.</param>
/// <param name="end_degree">More than the start; it may be beyond 360.</param>
public sealed record CricketFieldShape(string Position, int Ring, float start_degree, float end_degree)
{
    /// <summary>The rings' edges, as shares of the way to the rope, which stays free.</summary>
    private static readonly float[] Edges = [0, 0.37f, 0.65f, 0.98f];

    /// <summary>Of all positions but the keeper's and the bowler's.</summary>
    public static IReadOnlyList<CricketFieldShape> All { get; } =
    [
        .. FieldPosition.All.Where(static position => position.Key[0] is 'I' or 'O')
            .Select(static position => (position.Name, Place: 2 * FieldPosRefUI.GetPos(FieldPosRefUI.NameOf(position.Name), 1, 1)))
            .GroupBy(static position => Array.FindLastIndex(Edges, edge => edge < position.Place.Length()))
            .SelectMany(static ring => Divide(ring.Key, [.. ring.OrderBy(static position => AngleOf(position.Place))])),
    ];

    public bool IsNextTo(CricketFieldShape other) => Math.Abs(Ring - other.Ring) switch
    {
        0 => Meets(start_degree, other.end_degree) || Meets(end_degree, other.start_degree),
        1 => Overlaps(other, 0) || Overlaps(other, 360) || Overlaps(other, -360),
        _ => false,
    };

    public SKPath Outline(SKRect field)
    {
        using var shape = new SKPathBuilder();
        var (start, sweep) = (-start_degree, start_degree - end_degree);
        shape.ArcTo(Scaled(field, Edges[Ring + 1]), start, sweep, forceMoveTo: true);
        if (Ring == 0) shape.LineTo(field.MidX, field.MidY);
        else shape.ArcTo(Scaled(field, Edges[Ring]), start + sweep, -sweep, forceMoveTo: false);
        shape.Close();
        return shape.Detach();
    }

    private static IEnumerable<CricketFieldShape> Divide(int ring, (string Name, Vector2 Place)[] positions)
    {
        var angles = positions.Select(static position => AngleOf(position.Place)).ToArray();
        for (var i = 0; i < positions.Length; i++)
        {
            var before = i > 0 ? angles[i - 1] : angles[^1] - 360;
            var after = i < angles.Length - 1 ? angles[i + 1] : angles[0] + 360;
            yield return new CricketFieldShape(positions[i].Name, ring, (before + angles[i]) / 2, (angles[i] + after) / 2);
        }
    }

    private static float AngleOf(Vector2 place) => (MathF.Atan2(place.Y, place.X) * 180 / MathF.PI + 360) % 360;

    private static bool Meets(float one, float other) => Math.Abs(MathF.IEEERemainder(one - other, 360)) < 0.1f;

    private static SKRect Scaled(SKRect field, float share)
    {
        field.Inflate(field.Width * (share - 1) / 2, field.Height * (share - 1) / 2);
        return field;
    }

    private bool Overlaps(CricketFieldShape other, float turn) =>
        start_degree < other.end_degree + turn && other.start_degree + turn < end_degree;
}
