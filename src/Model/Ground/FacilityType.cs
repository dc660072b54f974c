namespace Quendrix.Model.Ground;

/// <summary>The buildings of a home ground.</summary>
public enum FacilityType
{
    None,
    Stadium,
    Field,
    Broadcasting,
    TrainingCentre,
    ClubUtilities,
    HealthCare,
    Therapy,
    Youth,
    ParkingLot,
    AdministrationOffice,
}
