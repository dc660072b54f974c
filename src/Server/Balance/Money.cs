using Quendrix.Model.Configuration;
using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;

namespace Quendrix.Server.Balance;

/// <summary>
/// Cash counts in thousands. The base money of a club's league level drives all that matches, sponsors and presents pay. It grows slower from
/// league to league than wages do: at first matches pay for them, in the middle leagues only together with the presents of the day, and
/// higher up nobody gets by without a crowd.
/// </summary>
public static class Money
{
    public static readonly OrderedDictionary<int, double> BaseMoneyPerLeagueLevel = new()
    {
        [1] = 50, [2] = 70, [3] = 90, [4] = 110, [5] = 135, [6] = 160, [7] = 190, [8] = 225, [9] = 260, [10] = 300,
    };

    /// <summary>Times the base money. Winners get more of it than losers, see <see cref="MatchMoney"/>.</summary>
    public const decimal MatchReward = 3;

    /// <summary>
    /// What comes with each match, and more for playing at home or winning. A club that loses gets something to cheer up its players.
    /// </summary>
    public const int MatchTokens = 1, HomeTokens = 1, WinTokens = 1, MatchRestPacks = 2, DefeatMoralePacks = 1;

    /// <summary>Times the base money and the level of the bonus (0 to 4).</summary>
    public const double WinBonusModifier = 0.1;

    /// <summary>What things cost in tokens.</summary>
    public static GameConfig Prices(DateTime now) => new()
    {
        MinPlayerInSquad = 16,
        MaxPlayerInSquad = 25,
        MaxInjuryDays = Performance.LongestInjury,
        TokenCostForChangePlayerDetail = 5,
        TokenCostForChangeClubDetail = 20,
        TokenCostForChangeStadiumDetail = 10,
        TokenCostForChangeMatchTime = 5,
        ServerTime = now,
    };

    /// <summary>The shop shows the packs of each kind in this order.</summary>
    public static readonly InAppItemConfig Items = new()
    {
        BaseCashPerLevel = 0.5,
        InAppItemPackage = new[]
        {
            Pack(InAppItemType.Cash, 1, 3), Pack(InAppItemType.Cash, 5, 10), Pack(InAppItemType.Cash, 15, 30), Pack(InAppItemType.Cash, 40, 78),
            Pack(InAppItemType.HealthPack, 5, 8), Pack(InAppItemType.HealthPack, 20, 28), Pack(InAppItemType.HealthPack, 60, 75),
            Pack(InAppItemType.MoralePack, 5, 8), Pack(InAppItemType.MoralePack, 20, 28), Pack(InAppItemType.MoralePack, 60, 75),
            Pack(InAppItemType.RestPack, 20, 8), Pack(InAppItemType.RestPack, 80, 28), Pack(InAppItemType.RestPack, 250, 75),
        }.ToDictionary(pack => pack.PackageName),
        RestPackEffect = 10,
        RestCycleEffect = 6,
        RestPackUsedPerCycle = 10,
        MoralePackEffectValue = [Cheers(20, 1), Cheers(40, 2), Cheers(60, 3), Cheers(80, 4), Cheers(100, 5)],
    };

    /// <summary>
    /// All items, with what health packs do for a club. The higher its league, the more of them a day of an injury takes: so they don't pile
    /// up while the health centre grows.
    /// </summary>
    public static InAppItemConfig GetItems(int leagueLevel) =>
        Items with { HealthPackEffectValue = [.. Enumerable.Range(1, Performance.LongestInjury).Select(days => Heal(days, leagueLevel))] };

    /// <summary>Paid in tokens at once; the longer a club is bound, the more.</summary>
    public static readonly TVRightsConfig TVRights = new()
    {
        TokenForUnregister = 10,
        Stability = new() { ["UnlockLv"] = 1, ["DefaultToken"] = 10 },
        Dedication = new() { ["UnlockLv"] = 2, ["DefaultToken"] = 15 },
        Gamble = new() { ["UnlockLv"] = 3, ["DefaultToken"] = 20 },
        Quick = new() { ["UnlockLv"] = 1, ["DefaultToken"] = 5 },
    };

    /// <summary>Seasonal, fortnightly, weekly and daily contracts.</summary>
    public static readonly SponsorshipData Sponsorships = new()
    {
        SponsorshipName = new() { [1] = "Harbour Tea", [2] = "Bluebird Coaches", [3] = "Marigold Lamps", [4] = "Corner Bakery" },
        LeadDay = new() { [1] = 28, [2] = 14, [3] = 7, [4] = 1 },
        Money = new() { [1] = 60, [2] = 50, [3] = 40, [4] = 30 },
        UnlockLv = new() { [1] = 3, [2] = 2, [3] = 1, [4] = 1 },
    };

    private static InAppPackage Pack(InAppItemType type, int amount, int cost) =>
        new() { ItemType = type, PackageName = $"{type}{amount}", Amount = amount, Cost = cost };

    private static HealthPackEffect Heal(int days, int leagueLevel) => new() { Day = days, HealthPackUsed = days * (5 * leagueLevel / 2) };

    private static MoralePackEffect Cheers(int effect, int packs) => new() { Effect = effect, MoralePackUsed = packs };
}
