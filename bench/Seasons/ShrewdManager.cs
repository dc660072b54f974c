using Quendrix.Model.Ground;
using Quendrix.Model.Players;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Bench.Seasons;

/// <summary>
/// Counts every coin and every percent: young players with the most ability for their price and no more than he needs, buildings that pay
/// for themselves, and hard trainings after the match, so that nobody is tired in it.
/// </summary>
internal sealed class ShrewdManager : SensibleManager
{
    /// <summary>Home matches within which a building must have paid for itself.</summary>
    private const int Patience = 60;

    /// <summary>How many of each role he keeps.</summary>
    private static readonly Dictionary<ROLES, int> team = new() { [ROLES.BT] = 7, [ROLES.BL] = 6, [ROLES.AR] = 4 };

    private readonly Random random = new(7);

    public ShrewdManager(ActionTable server, Store store, string name) : base(server, store, name) =>
        (Trainings, CupMatches, DaysBetweenPurchases) = (4, 5, 1);

    /// <summary>All that there are.</summary>
    public bool WatchesVideos { get; init; }

    /// <summary>For all his tokens, instead of premium players.</summary>
    public bool BuysCash { get; init; }

    protected override string[] Drills { get; } = ["Partner Bowling", "Batting Survival", "Playing with Variety"];

    /// <summary>A day's rest and some packs bring it back.</summary>
    protected override float LeastCondition => 40;

    protected override decimal Reserve => 5 * Squad.Players.Sum(static player => player.Wage);

    protected override void TakePresents()
    {
        if (WatchesVideos)
        {
            Ask("ClaimDailyReward", new { RewardIndex = Login.DailyReward.rewardIndex, Multiplier = random.Next(5) == 0 ? 3 : 2 });
            if (Ask("GetSponsorReward") != null) while (Ask("WatchSponsorRewardAds") != null) { }
            while (Ask("ClaimHomePageReward") != null || Ask("WatchVideoAds", new { PlacementName = "IAPPopup_Cash" }) != null) { }
        }
        base.TakePresents();
    }

    protected override void Work(int day)
    {
        Manage(day);
        GetReady();
    }

    protected override void Relax() => Exercise();

    protected override void Buy()
    {
        if (Ask("GetTransferPlayer")?.ToObject<TransferListReply>() is not { } market) return;
        for (var signed = 0; signed < 3; signed++)
        {
            var (money, tokens) = (User.money - Reserve, User.goldCoin);
            var wanted = market.TransferPlayers.Where(player => player.MarketValue < money && player.TokenPrice <= tokens && GetGain(player) > 0)
                .MaxBy(player => GetGain(player) / (double)player.MarketValue);
            if (wanted == null) break;
            Sign("BuyTransferPlayer", wanted);
            market.TransferPlayers.Remove(wanted);
        }
        BuyStar();
        SellSurplus();
    }

    protected override void BuyStar()
    {
        if (!BuysCash) base.BuyStar();
        else while (Ask("PurchaseInAppPackage", new { PackageName = "Cash40" }) != null) { }
    }

    /// <summary>The young will be better than they are.</summary>
    private static double GetWorth(PlayerData player) => player.CA * (1 + Math.Max(0, 26 - player.Age) * 0.015);

    /// <summary>Above the weakest of his role who plays; nothing for what a training would bring as well.</summary>
    private double GetGain(PlayerData player)
    {
        var weakest = Squad.LineUpPlayers.Where(other => other.GetRole() == player.GetRole()).Select(GetWorth).DefaultIfEmpty(GetWorth(player)).Min();
        return player.Age > 28 ? 0 : GetWorth(player) - 1.05 * weakest;
    }

    /// <summary>Whoever isn't needed costs wages.</summary>
    private void SellSurplus()
    {
        foreach (var role in Squad.Players.GroupBy(static player => player.GetRole()))
            foreach (var player in role.OrderByDescending(GetWorth).Skip(team[role.Key]).Where(static player => player.SellingPrice > 0))
                Ask("SellPlayer", new { SquadID = Squad.ID, PlayerID = player.ID });
    }

    protected override IEnumerable<FacilityType> RankBuildings()
    {
        var gains = LookAhead().Gains;
        return Club.Ground.Keys.Select(building => (building, Matches: CountMatchesToPay(building, gains)))
            .Where(static one => one.Matches < Patience).OrderBy(static one => one.Matches).Select(static one => one.building);
    }

    /// <summary>Those that earn nothing are for the health of the players, and wait until they cost next to nothing.</summary>
    private decimal CountMatchesToPay(FacilityType building, Dictionary<FacilityType, decimal> gains)
    {
        var cost = GetCost(building);
        if (gains.TryGetValue(building, out var gain)) return gain > 0 ? cost / gain : Patience;
        return cost < User.money / 8 ? Patience / 2 : Patience;
    }
}
