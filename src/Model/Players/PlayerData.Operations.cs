using Newtonsoft.Json;

namespace Quendrix.Model.Players;

partial class PlayerData
{
    /// <summary>Halves go to the even neighbour.</summary>
    [JsonIgnore]
    public int ConditionInt => (int)MathF.Round(Condition);

    /// <summary>A player about to retire is in his last season, whatever his contract says.</summary>
    [JsonIgnore]
    public int ContractDurationWithAge => Age == RetireAge ? 1 : ContractDuration;

    [JsonIgnore]
    public bool HasSpeciality => SpecialityID != Guid.Empty;

    [JsonIgnore]
    public bool KeepsWicket => SpecialityID == CricketSpeciality.WICKETKEEPER;

    [JsonIgnore]
    public bool IsPlayerExhaust => Condition <= 30;

    [JsonIgnore]
    public bool IsPreWaning => ContractDuration < 2;

    public float SumOf(IEnumerable<string> skills) => skills.Sum(skill => Attributes.GetValueOrDefault(skill));

    public ROLES GetRole() => Enum.TryParse(Role, ignoreCase: true, out ROLES role) && Enum.IsDefined(role) ? role : ROLES.NONE;

    public SPEC GetSpecialty(IEnumerable<SpecialityData> specialities) => Find(specialities, SpecialityID);

    public SPEC GetCurrentSpecialityTraining(IEnumerable<SpecialityData> specialities) =>
        Find(specialities, CurrentSpecialityTraining);

    public bool IsPlayerInjured(DateTime serverTime) =>
        InjuryID != 0 || (serverTime >= injuryDate && serverTime < injuryRecoveryDate);

    /// <summary>His record as it is now, whatever becomes of him.</summary>
    public PlayerData Copy()
    {
        var copy = (PlayerData)MemberwiseClone();
        (copy.Attributes, copy.BoostList, copy.Roles) = (new(Attributes), new(BoostList), [.. Roles]);
        return copy;
    }

    /// <summary>Ends his injury.</summary>
    public void Heal() => (InjuryID, RecoveryRemain, injuryDate, injuryRecoveryDate) = (0, 0, default, default);

    /// <summary>The price in the premium pool, which rises with every player bought from it.</summary>
    public int GetPlayerSpecialTokenPrice(int boughtCount, int priceIncreasePerReset) =>
        TokenPrice + boughtCount * priceIncreasePerReset;

    private static SPEC Find(IEnumerable<SpecialityData> specialities, Guid id) =>
        specialities.FirstOrDefault(speciality => speciality.ID == id)?.Spec ?? SPEC.NONE;
}
