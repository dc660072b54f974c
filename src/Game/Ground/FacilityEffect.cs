using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground;

/// <summary>What one level of a building gives, in figures.</summary>
/// <param name="Name">What there is more of.</param>
internal sealed record FacilityEffect(string Name, string Value)
{
    public static FacilityEffect Of(HomeGroundConfig.FacilityModel row) => row switch
    {
        HomeGroundConfig.StadiumModel stadium => new(Localize("effect_seats"), $"{stadium.Seat:N0}"),
        HomeGroundConfig.ParkingLotModel parking => new(Localize("effect_cars"), $"{parking.Car:N0}"),
        HomeGroundConfig.BroadcastingModel broadcasting => new(Localize("effect_fans"), $"+{broadcasting.AdditionNumberOfFans:0}%"),
        HomeGroundConfig.ClubUtilitiesModel shop => new(Localize("reward_CashPerFans"), FormattableString.Invariant($"+{shop.ExtraCashPerFans * 1000:0.#}")),
        HomeGroundConfig.FieldModel field => new(Localize("effect_injuries"), $"−{field.HomeInjuryChanceReduction:0}%"),
        HomeGroundConfig.HealthCareModel health => new(Localize("reward_HealthPacks", health.CycleDate), $"{health.HealthPackGenerationRate}"),
        HomeGroundConfig.TherapyModel therapy => new(Localize("reward_RestPacks", therapy.CycleDate), $"{therapy.RestPackGenerationRate}"),
        _ => new("", ""),
    };
}
