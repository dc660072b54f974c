using Newtonsoft.Json;

namespace Quendrix.Model.Players;

/// <summary>One cricket player, as server and game exchange him.</summary>
public sealed partial class PlayerData
{
    public Guid ID;
    public string FirstName = "";
    public string LastName = "";
    public int Height;
    public int Weight;
    public Aptitude Hand;

    /// <summary>Fitness, 0 to 100.</summary>
    public float Condition;

    /// <summary>0 to 100.</summary>
    public int Morale;

    /// <summary>Seasons left on the contract.</summary>
    public int ContractDuration;
    public int Age;
    public int RetireAge;

    /// <summary>The country's ISO code, of two or three letters.</summary>
    public string Nationality = "";
    public int ShirtNumber;

    /// <summary>The fifteen skills by name, see <see cref="QualityUtil"/>.</summary>
    public Dictionary<string, float> Attributes = [];
    public Dictionary<string, float> BoostList = [];
    public List<string> Roles = [];

    /// <summary>The name of one of <see cref="ROLES"/>; empty for none.</summary>
    public string Role = "";

    /// <summary>The player's <see cref="SpecialityData"/>; the empty id for none.</summary>
    public Guid SpecialityID;

    /// <summary>Current ability, from which stars and percent are worked out.</summary>
    public float CA;

    [JsonProperty("matchPlays")] public int MatchPlays;
    [JsonProperty("playerForm")] public string PlayerForm = "";
    [JsonProperty("runCounts")] public int RunCounts;
    [JsonProperty("wicketCounts")] public int WicketCounts;
    public float TrainingFactor;

    /// <summary>Obsolete: see <see cref="IsPlayerInjured"/>.</summary>
    public bool IsInjured;

    /// <summary>Not 0 while the player has an injury.</summary>
    public int InjuryID;
    public DateTime injuryDate;
    public DateTime injuryRecoveryDate;

    public bool IsTrainingRole;
    public int RoleTrainingProgress;
    public string CurrentRoleTraining = "";
    public bool IsTrainingSpeciality;
    public int SpecialityTrainingProgress;
    public Guid CurrentSpecialityTraining;

    /// <summary>Until then other clubs pay little for him: he has only just signed.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public DateTime NewContractUntil;

    public decimal ContractRenewCost;
    public decimal MarketValue;
    public decimal SellingPrice;
    public decimal Wage;

    /// <summary>The price in tokens on a transfer list.</summary>
    public int TokenPrice;

    /// <summary>What is left of the recovery from an injury; decides how many health packs heal it.</summary>
    public int RecoveryRemain;
    public int PlayerFame;
    public int PlayerFameChanged;
    public PlayerStatistics Stats;
}
