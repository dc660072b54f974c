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
using Quendrix.Model.Wire;

namespace Quendrix.Game.Core;

/// <summary>The game's configuration and the server's clock, as the last login brought them.</summary>
public sealed partial class DataManager : Singleton<DataManager>
{
    private LoginReply login = new();

    public List<NewTacticData> NewTacticData => login.TacticData;

    public List<SpecialityData> SpecialityData => login.SpecialityData;

    public List<PositionData> Positions => login.PositionData;

    public float QualityStarPercentIncreasePerLevel => login.QualityStarPercentIncreasePerLevel;

    public float QualityStarPercentRange => login.QualityStarPercentRange;

    public float BaseCAValue => login.BaseCA;

    /// <summary>What ability is worth in the league that the manager's club plays in.</summary>
    public QualityUtil Quality =>
        new(BaseCAValue, QualityStarPercentIncreasePerLevel, QualityStarPercentRange, UserManager.Instance.ClubData!.ClubLevel);

    public DailyRewardData DailyRewardData
    {
        get => login.DailyReward;
        set => login.DailyReward = value;
    }

    public GameConfig GameSettings => login.GameConfig;

    public LiveMatchConfig LiveMatchSettings => login.LiveMatchConfig;

    public InAppItemConfig InAppItemSettings => login.InAppItemData;

    public TrainingConfig TrainingSettings => login.TrainingConfig;

    public TVRightsConfig TVRightsSettings => login.TVRightsConfig;

    public SponsorshipData SponsorshipDetails => login.SponsorshipDetails;

    public List<AchievementData> Achievements => login.AchievementDetails;

    public HomeGroundConfig GroundConfig => login.GroundConfig;

    public OrderedDictionary<int, double> BaseMoneyPerLeagueLevel => login.BaseMoneyPerLeagueLevel;

    /// <summary>Of the league level that the manager's club plays in.</summary>
    public double OwnBaseMoney => BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(UserManager.Instance.ClubData!.ClubLevel);

    public decimal BaseMoneyMatchReward => login.BaseMoneyMatchReward;

    /// <summary>What the club gets for a league match that it wins, also without any fans.</summary>
    public decimal MoneyOfWin => (decimal)OwnBaseMoney * BaseMoneyMatchReward * MatchMoney.OfWin;

    /// <summary>What it gets however the match ends.</summary>
    public decimal MoneyOfDefeat => (decimal)OwnBaseMoney * BaseMoneyMatchReward * MatchMoney.OfDefeat;

    public double WinBonusModifier => login.WinBonusModifier;

    public ClubFameConfig ClubFameSettings => login.ClubFameConfig;

    public PromoterConfig PromoterSettings => login.PromoterConfig;

    public SquadConfig SquadSettings => login.SquadConfig;

    public TournamentRewardConfig TournamentRewardSettings => login.TournamentRewardConfig;

    public SpecialPlayerTransferConfig SpecialPlayerTransferSettings => login.SpecialTransferPlayersConfig;

    public FriendConfig FriendSettings => login.FriendConfig;

    public List<AllianceLevelConfig> AllianceLevelSettings => login.AllianceLevelConfig;

    public AllianceShopConfig AllianceShopSettings => login.AllianceShopConfig;

    public AllianceAssignmentConfig AllianceAssignmentSettings => login.AllianceAssignmentConfig;

    public AllianceSponsorConfig AllianceSponsorSettings => login.AllianceSponsrtConfig;

    public VideoAdsConfig VideoAdsSettings => login.VideoAdsConfig;

    public AllianceConfigHelper AllianceConfigHelper { get; private set; } = new(new Dictionary<string, int>());

    public AllianceRewardSummarizedConfig AllianceRewardSettings { get; private set; } = new(new AllianceRewardConfig());

    public SpecialPackOffers SpecialPackOffers { get; private set; } = new([]);

    /// <summary>Building to when its next reward is due. Replies about buildings replace it.</summary>
    public Dictionary<string, DateTime> FacilityReward { get; set; } = [];

    /// <summary>Takes over all that a login brought but the signed-in model, and sets the clock.</summary>
    public void Load(LoginReply reply)
    {
        login = reply;
        FacilityReward = reply.FacilityReward;
        AllianceConfigHelper = new AllianceConfigHelper(reply.AllianceConfig);
        AllianceRewardSettings = new AllianceRewardSummarizedConfig(reply.AllianceRewardConfig);
        SpecialPackOffers = new SpecialPackOffers(reply.SpecialPacks);
        SetServerTime(reply.ServerTime);
    }

    public SpecialityData? GetSpecialityByID(Guid id) => SpecialityData.Find(speciality => speciality.ID == id);

    public SpecialityData? GetSpecialityByName(string name) => SpecialityData.Find(speciality => speciality.Name == name);

    /// <summary>The club's base money, this many times.</summary>
    public double GetActualCashFromLeagueAndClubLevel(int cashMultiple) =>
        BaseMoney.GetActualCash(OwnBaseMoney, cashMultiple, InAppItemSettings);

    public decimal GetWinBonusValue(int winBonusLevel) => BaseMoney.GetWinBonusValue(OwnBaseMoney, WinBonusModifier, winBonusLevel);
}
