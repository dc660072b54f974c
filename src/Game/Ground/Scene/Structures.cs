using Quendrix.Game.Ground.Scene.Buildings;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Scene;

/// <summary>Builds each facility at each level.</summary>
internal static class Structures
{
    public const int HighestLevel = 10;

    public static Structure Build(Look look)
    {
        var structure = new Structure(look.ClubColour);
        structure.Solid.Place = structure.Plan.Place = look.Place;
        if (look.Facility == FacilityType.Stadium)
        {
            CricketGround.Build(structure, look.Level, look.Field, look.Broadcasting);
            return structure;
        }
        Lot.Lay(structure, look.Level, look.IsConstruction);
        structure.Anchor = new(0, look.Level == 0 ? 0 : 8 + 1.2f * look.Level, 4);
        switch (look.Facility)
        {
            case FacilityType.ClubUtilities: FanShop.Build(structure, look.Level); break;
            case FacilityType.HealthCare: HealthCentre.Build(structure, look.Level); break;
            case FacilityType.Therapy: TherapyBaths.Build(structure, look.Level); break;
            case FacilityType.ParkingLot: CarPark.Build(structure, look.Level, look.IsConstruction); break;
        }
        if (look.IsConstruction) BuildingSite.Set(structure);
        return structure;
    }
}
