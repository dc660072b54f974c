using Newtonsoft.Json;
using Quendrix.Model.Club;
using Quendrix.Model.Cup;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Social;

namespace Quendrix.Model.Account;

/// <summary>The club a manager runs.</summary>
public sealed partial class ClubData
{
    public Guid ID { get; set; }
    public string Name { get; set; } = "";

    [JsonProperty("Stadium")]
    public string StadiumName { get; set; } = "";
    public string City { get; set; } = "";

    /// <summary>The level of the league it plays in, from 1.</summary>
    [JsonProperty("Level")]
    public int ClubLevel { get; set; }
    public Guid LeagueID { get; set; }
    public int StadiumCapacity { get; set; }

    [JsonProperty("NationISO")]
    public string Country { get; set; } = "";
    public string ManagerName { get; set; } = "";
    public DateTime FoundedDate { get; set; }
    public string FanClub { get; set; } = "";

    /// <summary>The competition it plays in, per kind.</summary>
    [JsonProperty("CompetitiveIDs")]
    public Dictionary<CompetitiveType, Guid> Competitives { get; set; } = [];

    public Dictionary<string, ClubJerseyData> Jerseys { get; set; } = [];
    public Dictionary<string, ClubEmblemData> Emblems { get; set; } = [];
    public GiftItemData GiftItem { get; set; } = new();

    /// <summary>Emblems that cost nothing.</summary>
    public List<string> FreeEmblem { get; set; } = [];

    /// <summary>Jerseys that cost nothing.</summary>
    public List<string> FreeJersey { get; set; } = [];
    public string ActiveJersey { get; set; } = "";
    public string ActiveEmblemID { get; set; } = "";

    /// <summary>The first custom jersey was free and has been used.</summary>
    public bool ClaimedCustomJersey { get; set; }

    /// <summary>The first custom emblem was free and has been used.</summary>
    public bool ClaimedCustomEmblem { get; set; }

    public TVRightModel TVRights { get; set; } = new();
    public SponsorshipOption SponsorshipSigned { get; set; }
    public DateTime SponsorshipEndDate { get; set; }
    public bool HasTournamentRewardToClaim { get; set; }
    public PromoterModel Promoter { get; set; } = new();
    public TournamentRewardData? TournamentReward { get; set; }
    public bool ShowTournamentRewardDone { get; set; }

    public int CupDailyWin { get; set; }
    public List<DailyCupReward> DailyCupRewardData { get; set; } = [];
    public List<UnclaimedCupReward> UnclaimedRewards { get; set; } = [];

    public int ManagerLevel { get; set; } = 1;
    public int ManagerXp { get; set; }

    /// <summary>What the next manager level needs.</summary>
    public int ManagerXpRange { get; set; } = 150;
    public long LastUnlockedFame { get; set; }
    public long WorldRanking { get; set; }

    /// <summary>Level of each building.</summary>
    public Dictionary<FacilityType, int> Ground { get; set; } = [];

    /// <summary>The building under construction.</summary>
    public FacilityType CurrentFacilityUpgrade { get; set; }
    public DateTime FacilityUpgradeDoneDate { get; set; }

    /// <summary>A level, not an amount.</summary>
    public Dictionary<CompetitiveType, int> TicketPrice { get; set; } = [];

    /// <summary>A level, not an amount.</summary>
    public Dictionary<CompetitiveType, int> WinBonus { get; set; } = [];

    /// <summary>The alliance joined or asked to join; see <see cref="JoinedAlliance"/>.</summary>
    public Guid AllianceID { get; set; }
    public bool JoinedAlliance { get; set; }

    /// <summary>When it last left one. It can't join another for a while.</summary>
    public DateTime LastJoinedAlliance { get; set; }

    public DateTime MemberSince { get; set; }

    public Guid MentorClubID { get; set; }
    public List<Guid> TraineeClubsID { get; set; } = [];
    public int GraduatesCount { get; set; }
    public Dictionary<ReferralProgressionType, int> ReferralProgress { get; set; } = [];

    /// <summary>Reward to whether it was claimed.</summary>
    public Dictionary<string, bool> ReferralRewards { get; set; } = [];

    public List<Guid> FriendList { get; set; } = [];
    public List<Guid> PendingFriendList { get; set; } = [];

    /// <summary>Since when friends can't help to build.</summary>
    public DateTime ConstructionCoolDownStartTime { get; set; }

    /// <summary>What it has won in leagues and cups.</summary>
    public List<Trophy> Trophies { get; set; } = [];

    /// <summary>Won by its alliance, as are the purple ones.</summary>
    public int OrangeTrophyReward { get; set; }
    public int PurpleTrophyReward { get; set; }
    public bool clubNameChanged { get; set; }
}
