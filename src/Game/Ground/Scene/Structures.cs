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
            if (look.IsConstruction) structure.Anchors[look.Construction] = BuildingSite.SetBesideStadium(structure, look.Level);
            return structure;
        }
        Lot.Lay(structure, look);
        if (look.Facility != FacilityType.ParkingLot && !look.IsConstruction) Lot.Garden(structure, look.Level);
        structure.Anchors[look.Facility] = new(0, look.Level == 0 ? 0 : 7 + 1.4f * look.Level, 8);
        switch (look.Facility)
        {
            case FacilityType.ClubUtilities: FanShop.Build(structure, look.Level); break;
            case FacilityType.HealthCare: HealthCentre.Build(structure, look.Level); break;
            case FacilityType.Therapy: TherapyBaths.Build(structure, look.Level); break;
            case FacilityType.ParkingLot: CarPark.Build(structure, look.Level, look.IsConstruction); break;
        }
        if (look.IsConstruction) structure.Anchors[look.Facility] = BuildingSite.Set(structure, look.Level);
        return structure;
    }
}
