using Newtonsoft.Json;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Account;

/// <summary>The manager who plays: identity, item counters and what was reached or claimed.</summary>
public sealed class UserData
{
    /// <summary>The last checkpoint of the tutorial.</summary>
    public const string TutorialDone = "Tutorial Done";

    public Guid ID { get; set; }
    public string Name { get; set; } = "";

    [JsonProperty("nationality")]
    public string Nationality { get; set; } = "";

    [JsonProperty("dateCreated")]
    public DateTime JoinDate { get; set; }
    public string Style { get; set; } = "";
    public string TutorialCheckPoint { get; set; } = "";

    [JsonIgnore]
    public bool IsTutorialCompleted => TutorialCheckPoint == TutorialDone;

    /// <summary>Id of the linked social account: profile picture and sender of chat messages.</summary>
    public string VendorID { get; set; } = "";
    public bool BindFBID { get; set; }

    /// <summary>Empty while he isn't connected.</summary>
    [JsonIgnore]
    public string FacebookId => BindFBID ? VendorID : "";

    public bool IsClaimFbLoginReward { get; set; }
    public bool isClaimDiscordReward { get; set; }
    public int TotalFbShare { get; set; }

    /// <summary>Cash, counted in thousands.</summary>
    public decimal money { get; set; }

    /// <summary>Tokens.</summary>
    public int goldCoin { get; set; }
    public int healthPacks { get; set; }
    public int moralePacks { get; set; }

    /// <summary>Rest packs.</summary>
    public int recoveryPacks { get; set; }

    public Dictionary<int, AchievementStatus> Achievements { get; set; } = [];

    /// <summary>Place on the club shelf (1 top, 2 right, 3 left) to achievement.</summary>
    public Dictionary<int, int> ActiveAchievementSticker { get; set; } = [];
    public Dictionary<int, int> AchievementProgressData { get; set; } = [];
    public DateTime nextAvailableSponsorReward { get; set; }

    /// <summary>Presents of sponsors that he has had today.</summary>
    public int SponsorRewardClaimCount { get; set; }

    /// <summary>Videos for cash that he has watched today.</summary>
    public int HomePageRewardClaimCount { get; set; }

    /// <summary>When there is a video to watch again; in the past while there is one.</summary>
    public DateTime NextVideo { get; set; }

    /// <summary>Start of the season the club plays in; the default date when it plays in none.</summary>
    public DateTime LeagueStartTimeStamp { get; set; }
    public Dictionary<string, int> SpecialOfferBought { get; set; } = [];
    public string CountryCode { get; set; } = "";
    public int CountryTier { get; set; }
    public string IpAddress { get; set; } = "";
    public int ConstructionPlanTicket { get; set; }

    /// <summary>Friend's club to when this manager last helped to build there.</summary>
    public Dictionary<Guid, DateTime> FriendsConstructionCoolDownStartTime { get; set; } = [];

    [JsonIgnore]
    public InAppItemCounts ItemCounts
    {
        get => new()
        {
            Cash = money,
            Token = goldCoin,
            HealthPacks = healthPacks,
            MoralePacks = moralePacks,
            RecoveryPacks = recoveryPacks,
        };
        set
        {
            money = value.Cash ?? money;
            goldCoin = (int)(value.Token ?? goldCoin);
            healthPacks = (int)(value.HealthPacks ?? healthPacks);
            moralePacks = (int)(value.MoralePacks ?? moralePacks);
            recoveryPacks = (int)(value.RecoveryPacks ?? recoveryPacks);
        }
    }

    /// <summary>How many of the existing achievements the manager has reached.</summary>
    public int TotalAchievementUnlock(IEnumerable<AchievementData> achievements) =>
        Achievements.Keys.Intersect(achievements.Select(achievement => achievement.ID)).Count();

    public void ClaimReward(string reward, double amount) => Add(Goods.Find(reward, amount) ?? default);

    /// <summary>Experience belongs to the club, and funds to the alliance: they aren't counted here.</summary>
    public void Add(Goods goods)
    {
        money += goods.Cash;
        goldCoin += goods.Tokens;
        healthPacks += goods.HealthPacks;
        moralePacks += goods.MoralePacks;
        recoveryPacks += goods.RestPacks;
        ConstructionPlanTicket += goods.ConstructionPlans;
    }
}
