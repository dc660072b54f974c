namespace Quendrix.Model.Ground;

partial class HomeGroundConfig
{
    /// <summary>One level of a building.</summary>
    public abstract class FacilityModel
    {
        public int Level { get; set; }

        /// <summary>At the highest level it is that one again.</summary>
        public int NextLevel { get; set; }
        public string Name { get; set; } = "";
        public string Description { get; set; } = "";
        public decimal NextUpgradeCost { get; set; }

        /// <summary>How long the upgrade to the next level takes.</summary>
        public double MinuteToUpgrade { get; set; }
        public int UnlockLevel { get; set; }

        /// <summary>The manager level that this level needs.</summary>
        public int ManagerLevel { get; set; }
        public int XpGain { get; set; }
    }

    public sealed class StadiumModel : FacilityModel
    {
        public double Seat { get; set; }
    }

    public sealed class FieldModel : FacilityModel
    {
        public float HomeInjuryChanceReduction { get; set; }
        public float AwayInjuryChanceReduction { get; set; }
    }

    public sealed class BroadcastingModel : FacilityModel
    {
        public float AdditionNumberOfFans { get; set; }
    }

    public sealed class TrainingCentreModel : FacilityModel
    {
        public float TrainingModifier { get; set; }
    }

    public sealed class ClubUtilitiesModel : FacilityModel
    {
        public double ExtraCashPerFans { get; set; }
    }

    public sealed class HealthCareModel : FacilityModel
    {
        /// <summary>Health packs in each cycle.</summary>
        public int HealthPackGenerationRate { get; set; }

        /// <summary>Days in a cycle; 0 for none.</summary>
        public int CycleDate { get; set; }
    }

    public sealed class TherapyModel : FacilityModel
    {
        /// <summary>Rest packs in each cycle.</summary>
        public int RestPackGenerationRate { get; set; }

        /// <summary>Days in a cycle; 0 for none.</summary>
        public int CycleDate { get; set; }
    }

    public sealed class YouthModel : FacilityModel
    {
        public int PlayerGenerationRate { get; set; }
        public int CycleDate { get; set; }
    }

    public sealed class ParkingLotModel : FacilityModel
    {
        public double Car { get; set; }
    }

    public sealed class AdministrationOfficeModel : FacilityModel
    {
        public float ContractFeeDiscount { get; set; }
    }
}
