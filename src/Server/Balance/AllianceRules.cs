using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using static Quendrix.Model.Alliance.AllianceConfigKeys;

namespace Quendrix.Server.Balance;

/// <summary>What alliances may have, must pay and can win.</summary>
public static partial class AllianceRules
{
    public static readonly Dictionary<string, int> Settings = new()
    {
        [minManagerLevel] = 3,
        [creatingFee] = 50,
        [penaltyPeriod] = 1,
        [alliancePerChannel] = 20,
        [minCharacterName] = 3,
        [maxCharacterName] = 12,
        [tokenForChangeName] = 20,
        [recruitMessageLimit] = 70,
        [convertionRateOfFund] = 1,
        [donationRangeA] = 100,
        [donationRangeB] = 500,
        [donationRangeC] = 1000,
        [donationRangeD] = 5000,
        [channelPopulationPercentLow] = 50,
        [channelPopulationPercentHigh] = 80,
        [activePeriod] = 7,
        [maxMessageHistory] = 50,
        [defaultItemRequest] = 5,
        [defaultItemGivenPerTime] = 1,
        [defaultFavourEarnByItemGiven] = 5,
        [defaultWicketkeeper] = 1,
        [defaultBatter] = 11,
        [defaultBowler] = 20,
        [defaultLineup] = 11,
        [defaultSquad] = 25,
        [defaultTeamMatch] = 4,
        [defaultMorningMatchStart] = 8,
        [defaultEveningMatchStart] = 18,
        [defaultMatchSlot] = 15,
        [matchDurationInMinute] = 10,
        [itemRequestNotificationKeepDay] = 1,
        [defaultNotificationKeepDay] = 3,
        [itemExpiredDay] = 1,
        [giveItemPerDay] = 10,
        [allianceDisableTimeBeforeMatchStartInMinute] = 2,
    };

    /// <summary>The fund that each level takes, in thousands, from level 1.</summary>
    private static readonly int[] Funds = [0, 5_000, 12_000, 25_000, 45_000, 75_000, 120_000, 180_000, 260_000, 360_000];

    public static readonly List<AllianceLevelConfig> Levels =
        [.. Funds.Select((fund, i) => new AllianceLevelConfig
        {
            Level = i + 1,
            Member = 20 + 2 * i,
            ViceCaptian = 2 + i / 3,
            FundRequired = fund,
        })];

    /// <summary>Paid in favour, which comes from giving and from assignments.</summary>
    public static readonly AllianceShopConfig Shop = new()
    {
        ItemSlot =
        [
            Sells(InAppItemType.HealthPack, 3, 15, 3), Sells(InAppItemType.MoralePack, 3, 15, 3),
            Sells(InAppItemType.RestPack, 10, 15, 3),
        ],
        FixItemSlot = [Sells(InAppItemType.Token, 5, 50, 2)],
    };

    /// <summary>Donations count in thousands.</summary>
    public static readonly AllianceAssignmentConfig Assignments = new()
    {
        IndividualAssignment = Individual(
            (IndividualAllianceAssignmentType.Donate10000Fund, 10, 10, 1),
            (IndividualAllianceAssignmentType.FinishACupMatchWithBallHitBoundaryMorethan30Time, 15, 10, 1),
            (IndividualAllianceAssignmentType.Donate20000Fund, 30, 20, 3),
            (IndividualAllianceAssignmentType.FinishACupMatchWithBallOutOfFieldMorethan15Time, 7, 15, 3),
            (IndividualAllianceAssignmentType.Donate40000Fund, 70, 40, 5),
            (IndividualAllianceAssignmentType.FinishACupMatchWithLessthan3WicketLost, 1, 20, 5)),
        GroupAssignment = Group(
            (GroupAllianceAssignmentType.Train50Time, 50, 500), (GroupAllianceAssignmentType.Train100Time, 100, 1000),
            (GroupAllianceAssignmentType.Train200Time, 200, 2000), (GroupAllianceAssignmentType.Train400Time, 400, 4000),
            (GroupAllianceAssignmentType.Win30Cup, 30, 500), (GroupAllianceAssignmentType.Win60Cup, 60, 1000),
            (GroupAllianceAssignmentType.Win120Cup, 120, 2000), (GroupAllianceAssignmentType.Win240Cup, 240, 4000),
            (GroupAllianceAssignmentType.Win5League, 5, 500), (GroupAllianceAssignmentType.Win10League, 10, 1000),
            (GroupAllianceAssignmentType.Win20League, 20, 2000), (GroupAllianceAssignmentType.Win40League, 40, 4000)),
        GroupAssignmentActivity = Enum.GetNames<GroupAllianceAssignmentType>()
            .Where(name => name != nameof(GroupAllianceAssignmentType.Undefined))
            .GroupBy(name => name.StartsWith("Train") ? "Train" : name.EndsWith("Cup") ? "Cup" : "League")
            .ToDictionary(activity => activity.Key, activity => activity.ToList()),
    };

    public static readonly AllianceSponsorConfig Sponsors = new()
    {
        SponsorReward = new[]
        {
            Sponsor(AllianceSponsorRewardType.RestPack3, "Lantern Laundry", "RestPacks", 3, days: 1, upkeep: 100, level: 1),
            Sponsor(AllianceSponsorRewardType.MoraleBooster3, "Old Quay Books", "MoralePacks", 3, days: 1, upkeep: 150, level: 2),
            Sponsor(AllianceSponsorRewardType.HealthPack3, "Fernhill Pharmacy", "HealthPacks", 3, days: 1, upkeep: 200, level: 3),
            Sponsor(AllianceSponsorRewardType.Token5, "Three Bridges Bank", "Token", 5, days: 3, upkeep: 500, level: 5),
        }.ToDictionary(sponsor => sponsor.Description),
        MaxReward = new() { ["RestPacks"] = 30, ["MoralePacks"] = 30, ["HealthPacks"] = 30, ["Token"] = 50 },
    };

    /// <summary>By place of the alliance league.</summary>
    public static readonly AllianceRewardConfig League = new()
    {
        TournamentReward = new()
        {
            [1] = Items(tokens: 30, packs: 10, fund: 5000), [2] = Items(tokens: 20, packs: 6, fund: 3000),
            [3] = Items(tokens: 10, packs: 4, fund: 2000), [4] = Items(tokens: 5, packs: 2, fund: 1000),
        },
        TournamentSpecialReward = new() { ["OrangeTrophy"] = 20, ["PurpleTrophy"] = 20 },
    };

    private static AllianceShopItemData Sells(InAppItemType type, int amount, int favour, int daily) =>
        new() { ItemType = type, ItemAmount = amount, PriceInFavour = favour, DailyLimit = daily };

    private static Dictionary<string, IndividualAllianceAssignmentConfig> Individual(
        params (IndividualAllianceAssignmentType Type, int Number, double Favour, int Level)[] rows) =>
        rows.ToDictionary(row => row.Type.ToString(), row => new IndividualAllianceAssignmentConfig
        {
            Type = row.Type,
            Num = row.Number,
            Reward = new RewardModel { reward = "Favour", amount = row.Favour },
            UnlockedLevel = row.Level,
        });

    private static Dictionary<string, GroupAllianceAssignmentConfig> Group(
        params (GroupAllianceAssignmentType Type, int Number, double Fund)[] rows) =>
        rows.ToDictionary(row => row.Type.ToString(), row => new GroupAllianceAssignmentConfig
        {
            Type = row.Type,
            Num = row.Number,
            Reward = new RewardModel { reward = "Fund", amount = row.Fund },
        });

    private static AllianceSponsorRewardConfig Sponsor(
        AllianceSponsorRewardType type, string name, string item, double amount, int days, int upkeep, int level) => new()
        {
            Type = type,
            Description = name,
            Reward = new RewardModel { reward = item, amount = amount },
            GeneratedTime = days,
            Upkeep = upkeep,
            UnlockedLevel = level,
        };

    private static Dictionary<string, int> Items(int tokens, int packs, int fund) => new()
    {
        ["Token"] = tokens, ["HealthPacks"] = packs, ["RestPacks"] = packs, ["MoralePacks"] = packs, ["Fund"] = fund,
    };
}
