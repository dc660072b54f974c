using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;

namespace Quendrix.Model.Ground;

/// <summary>The buildings of a home ground: what their levels cost, take and give.</summary>
public sealed partial class HomeGroundConfig
{
    /// <summary>Tokens that save a full day of building.</summary>
    public double TokenForRushUpgrade { get; set; }

    /// <summary>The highest level that upgrades are offered for.</summary>
    public int GroundLevelLimit { get; set; }

    /// <summary>Buildings that are switched off.</summary>
    public List<FacilityType> DisableFacility { get; set; } = [];

    public List<BroadcastingModel> BroadcastingFacility { get; set; } = [];
    public List<ClubUtilitiesModel> ClubUtilitiesFacility { get; set; } = [];
    public List<FieldModel> FieldFacility { get; set; } = [];
    public List<HealthCareModel> HealthCareFacility { get; set; } = [];
    public List<ParkingLotModel> ParkingLotFacility { get; set; } = [];
    public List<StadiumModel> StadiumFacility { get; set; } = [];
    public List<TherapyModel> TherapyFacility { get; set; } = [];
    public List<TrainingCentreModel> TrainingCentreFacility { get; set; } = [];
    public List<YouthModel> YouthFacility { get; set; } = [];
    public List<AdministrationOfficeModel> AdministrationOfficeFacility { get; set; } = [];

    public double TokenForRushUpgradePerMin() => TokenForRushUpgrade / 1440;

    /// <summary>
    /// Tokens that finish a construction now. The narrower number keeps the rounding up from adding a token for a trifle.
    /// </summary>
    public int GetRushCost(double minutesLeft) => Math.Max(0, (int)MathF.Ceiling((float)(minutesLeft * TokenForRushUpgradePerMin())));

    /// <summary>The end of the chain that leads from level 1 on; of a broken one the last level that there is.</summary>
    public int GetMaxLevel(FacilityType type)
    {
        var level = 1;
        while (GetFacilityConfig(type, level) is { } row && row.NextLevel > level && GetFacilityConfig(type, row.NextLevel) is not null)
            level = row.NextLevel;
        return level;
    }

    public bool IsFacilityDisabled(FacilityType type) => DisableFacility.Contains(type);

    public FacilityModel? GetFacilityConfig(FacilityType type, int level) =>
        GetRows(type)?.FirstOrDefault(row => row.Level == level);

    /// <summary>The row of the level, or the first row without one.</summary>
    public bool TryGetFacilityConfig(FacilityType type, [NotNullWhen(true)] out FacilityModel? row, int? level = null)
    {
        row = GetRowsOrWarn(type, nameof(TryGetFacilityConfig)).FirstOrDefault(row => level == null || row.Level == level);
        return row != null;
    }

    /// <summary>The row that follows in the list, whatever <see cref="FacilityModel.NextLevel"/> says.</summary>
    public bool TryGetNextLevelFacilityConfig(FacilityType type, int currentLevel, [NotNullWhen(true)] out FacilityModel? row)
    {
        var rows = GetRowsOrWarn(type, nameof(TryGetNextLevelFacilityConfig));
        row = rows.SkipWhile(row => row.Level != currentLevel).ElementAtOrDefault(1);
        return row != null;
    }

    private IReadOnlyList<FacilityModel> GetRowsOrWarn(FacilityType type, string caller)
    {
        if (type is FacilityType.Youth or FacilityType.AdministrationOffice)
            Trace.TraceWarning($"HomeGroundManager: currently there is no config for FacilityType.{type}");
        if (GetRows(type) is { } rows) return rows;
        Trace.TraceWarning($"HomeGroundManager: unsupported FacilityType: {type}. Unable to {caller}()");
        return [];
    }

    private IReadOnlyList<FacilityModel>? GetRows(FacilityType type) => type switch
    {
        FacilityType.Stadium => StadiumFacility,
        FacilityType.Field => FieldFacility,
        FacilityType.Broadcasting => BroadcastingFacility,
        FacilityType.TrainingCentre => TrainingCentreFacility,
        FacilityType.ClubUtilities => ClubUtilitiesFacility,
        FacilityType.HealthCare => HealthCareFacility,
        FacilityType.Therapy => TherapyFacility,
        FacilityType.Youth => YouthFacility,
        FacilityType.ParkingLot => ParkingLotFacility,
        FacilityType.AdministrationOffice => AdministrationOfficeFacility,
        _ => null,
    };
}
