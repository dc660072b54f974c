using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Club;
using Quendrix.Model.Configuration;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Social;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;

namespace Quendrix.Model.Wire;

/// <summary>
/// What a login or registration answers: the configuration, the manager, the club and the squad. Each member is named as it
/// travels.
/// </summary>
public sealed class LoginReply
{
    private static readonly string[] Needed = [nameof(UserData), nameof(ClubData), nameof(CricketSquadData)];

    /// <summary>"1" when logged in.</summary>
    public string Code { get; set; } = "";

    /// <summary>Brings the account to another device. Only its owner gets to see it.</summary>
    public string RecoveryWord { get; set; } = "";

    public GameConfig GameConfig { get; set; }
    public DateTime ServerTime { get; set; }

    public UserData UserData { get; set; } = new();
    public ClubData ClubData { get; set; } = new();
    public SquadData CricketSquadData { get; set; } = new();
    public SpecialTransferPlayer SpecialTransferPlayers { get; set; } = new();
    public AllianceCompactInfo AllianceNotificationInfo { get; set; }
    public List<ManagerLevelProgressResult> ManagerLevelProgressResult { get; set; } = [];

    public List<PositionData> PositionData { get; set; } = [];
    public List<NewTacticData> TacticData { get; set; } = [];
    public List<SpecialityData> SpecialityData { get; set; } = [];
    public float BaseCA { get; set; }
    public float QualityStarPercentIncreasePerLevel { get; set; }
    public float QualityStarPercentRange { get; set; }
    public LiveMatchConfig LiveMatchConfig { get; set; }
    public InAppItemConfig InAppItemData { get; set; }
    public TrainingConfig TrainingConfig { get; set; }
    public TVRightsConfig TVRightsConfig { get; set; }
    public SponsorshipData SponsorshipDetails { get; set; } = new();
    public List<AchievementData> AchievementDetails { get; set; } = [];
    public HomeGroundConfig GroundConfig { get; set; } = new();
    public decimal BaseMoneyMatchReward { get; set; }

    /// <summary>By club level, from 1.</summary>
    public OrderedDictionary<int, double> BaseMoneyPerLeagueLevel { get; set; } = [];
    public double WinBonusModifier { get; set; }
    public ClubFameConfig ClubFameConfig { get; set; } = new();
    public PromoterConfig PromoterConfig { get; set; } = new();

    /// <summary>Building to when its next reward is due.</summary>
    public Dictionary<string, DateTime> FacilityReward { get; set; } = [];
    public DailyRewardData DailyReward { get; set; } = new();
    public SquadConfig SquadConfig { get; set; } = new();
    public TournamentRewardConfig TournamentRewardConfig { get; set; } = new();
    public SpecialPlayerTransferConfig SpecialTransferPlayersConfig { get; set; } = new();
    public FriendConfig FriendConfig { get; set; } = new();

    /// <summary>By the names in <see cref="AllianceConfigKeys"/>.</summary>
    public Dictionary<string, int> AllianceConfig { get; set; } = [];
    public List<AllianceLevelConfig> AllianceLevelConfig { get; set; } = [];
    public AllianceShopConfig AllianceShopConfig { get; set; } = new();
    public AllianceAssignmentConfig AllianceAssignmentConfig { get; set; } = new();
    public AllianceSponsorConfig AllianceSponsrtConfig { get; set; } = new();
    public AllianceRewardConfig AllianceRewardConfig { get; set; } = new();
    public VideoAdsConfig VideoAdsConfig { get; set; } = new();
    public Dictionary<SpecialPackType, List<SpecialPack>> SpecialPacks { get; set; } = [];

    /// <summary>Each key is read alone: a setting that can't be read keeps its default and locks nobody out.</summary>
    /// <param name="tellUnreadable">Told of each such setting.</param>
    /// <exception cref="FormatException">Manager, club or squad can't be read.</exception>
    public static LoginReply Read(JObject values, Action<string> tellUnreadable)
    {
        var reply = new LoginReply();
        foreach (var member in typeof(LoginReply).GetProperties())
        {
            var (value, isNeeded) = (values[member.Name], Needed.Contains(member.Name));
            if (!isNeeded && value is null or { Type: JTokenType.Null }) continue;
            try
            {
                member.SetValue(reply, NetworkSerialization.Read(value ?? throw new FormatException("It is missing."), member.PropertyType));
            }
            catch (Exception exception)
            {
                if (isNeeded) throw new FormatException($"{member.Name} can't be read.", exception);
                tellUnreadable($"{member.Name}: {exception.Message}");
            }
        }
        return reply;
    }
}
