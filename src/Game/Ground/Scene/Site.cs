using System.Numerics;
using Quendrix.Game.Ground.Scene.Buildings;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Scene;

/// <summary>Where a building stands on the ground, in metres from its middle: x to the east, y to the north.</summary>
/// <param name="Turn">Degrees that the building is turned, like a clock's hand. Its front looks south without.</param>
internal sealed record Site(FacilityType Facility, Vector2 Middle, float Turn)
{
    public static readonly Site[] All =
    [
        new(FacilityType.Stadium, new(0, 0), 0),
        new(FacilityType.ParkingLot, new(-142, 121), 0),
        new(FacilityType.ClubUtilities, new(142, 115), 7),
        new(FacilityType.Therapy, new(-136, -112), -11),
        new(FacilityType.HealthCare, new(139, -112), 7),
    ];

    public static Site Of(FacilityType facility) => All.First(site => site.Facility == Outer(facility));

    /// <summary>The building that a facility lies in.</summary>
    public static FacilityType Outer(FacilityType facility) =>
        facility is FacilityType.Field or FacilityType.Broadcasting ? FacilityType.Stadium : facility;

    /// <summary>The corners of its lot.</summary>
    public Vector2[] Outline => [.. new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) }.Select(side =>
    {
        var corner = Vector3.Transform(new Vector3(side.Item1 * (Lot.Width / 2 + 2), 0, side.Item2 * (Lot.Depth / 2 + 2)), Place);
        return new Vector2(corner.X, corner.Z);
    })];

    public bool Covers(Vector2 place)
    {
        var own = Vector2.Abs(Vector2.Transform(place - Middle, Matrix3x2.CreateRotation(float.DegreesToRadians(Turn))));
        return own.X < Lot.Width / 2 && own.Y < Lot.Depth / 2;
    }

    /// <summary>From the building's own metres to those of the ground, with height as y.</summary>
    public Matrix4x4 Place => Matrix4x4.CreateRotationY(float.DegreesToRadians(Turn)) * Matrix4x4.CreateTranslation(Middle.X, 0, Middle.Y);
}
