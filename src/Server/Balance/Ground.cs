using Quendrix.Model.Ground;
using static Quendrix.Model.Ground.HomeGroundConfig;

namespace Quendrix.Server.Balance;

/// <summary>
/// All buildings climb the same ladder of price, time and manager level; they differ in what a level gives. Each list below
/// begins with level 0, an empty site.
/// </summary>
public static class Ground
{
    /// <summary>To build level 1, 2, …: cash, minutes, the manager level it needs and the experience it brings.</summary>
    private static readonly (decimal Cost, double Minutes, int Manager, int Xp)[] Ladder =
    [
        (200, 5, 1, 20), (350, 30, 1, 30), (550, 120, 3, 40), (850, 360, 5, 55), (1300, 720, 7, 70),
        (2000, 1080, 9, 90), (3500, 1440, 12, 110), (7000, 2160, 15, 135), (14_000, 2880, 18, 160), (25_000, 4320, 22, 200),
    ];

    public const int StartLevel = 1;

    public static readonly HomeGroundConfig Config = new()
    {
        TokenForRushUpgrade = 100,
        GroundLevelLimit = 10,
        DisableFacility = [FacilityType.Youth, FacilityType.TrainingCentre, FacilityType.AdministrationOffice],

        StadiumFacility = Levels<StadiumModel>((row, seats) => row.Seat = seats,
            0, 2000, 7500, 12_000, 18_000, 26_000, 37_000, 52_000, 72_000, 98_000, 130_000),
        ParkingLotFacility = Levels<ParkingLotModel>((row, cars) => row.Car = cars,
            0, 1000, 3700, 6000, 9000, 13_000, 18_500, 26_000, 36_000, 49_000, 65_000),
        BroadcastingFacility = Levels<BroadcastingModel>((row, percent) => row.AdditionNumberOfFans = (float)percent,
            0, 2, 4, 6, 8, 10, 13, 16, 19, 22, 25),
        ClubUtilitiesFacility = Levels<ClubUtilitiesModel>((row, cash) => row.ExtraCashPerFans = cash,
            0, 0.0045, 0.009, 0.0135, 0.018, 0.0225, 0.027, 0.0315, 0.036, 0.0405, 0.045),
        FieldFacility = Levels<FieldModel>((row, percent) => row.AwayInjuryChanceReduction =
            (row.HomeInjuryChanceReduction = (float)percent) / 2, 0, 4, 8, 12, 16, 20, 25, 30, 35, 42, 50),
        HealthCareFacility = Levels<HealthCareModel>(
            (row, packs) => (row.HealthPackGenerationRate, row.CycleDate) = ((int)packs, 2),
            0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10),
        TherapyFacility = Levels<TherapyModel>(
            (row, packs) => (row.RestPackGenerationRate, row.CycleDate) = ((int)packs, 1),
            0, 6, 14, 21, 27, 33, 39, 45, 50, 55, 60),

        // Switched off. The game looks up their first level all the same.
        TrainingCentreFacility = Levels<TrainingCentreModel>((_, _) => { }, 0, 0),
        YouthFacility = Levels<YouthModel>((_, _) => { }, 0, 0),
        AdministrationOfficeFacility = Levels<AdministrationOfficeModel>((_, _) => { }, 0, 0),
    };

    private static List<T> Levels<T>(Action<T, double> give, params double[] effects) where T : FacilityModel, new() =>
        [.. effects.Select((effect, level) => Level(give, effect, level, effects.Length - 1))];

    private static T Level<T>(Action<T, double> give, double effect, int level, int highest) where T : FacilityModel, new()
    {
        var next = Ladder[Math.Min(level, Ladder.Length - 1)];
        var built = Ladder[Math.Max(level - 1, 0)];
        var row = new T
        {
            Level = level,
            NextLevel = Math.Min(level + 1, highest),
            NextUpgradeCost = level < highest ? next.Cost : 0,
            MinuteToUpgrade = level < highest ? next.Minutes : 0,
            ManagerLevel = built.Manager,
            XpGain = built.Xp,
        };
        give(row, effect);
        return row;
    }
}
