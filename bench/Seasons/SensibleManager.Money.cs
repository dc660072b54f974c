using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;

namespace Quendrix.Bench.Seasons;

partial class SensibleManager
{
    /// <summary>Tokens that are put by.</summary>
    private const int Savings = 50;

    /// <summary>Nobody hurries a building with fewer.</summary>
    private const int Plenty = 150;

    private const int FullSquad = 25, Team = 14;

    /// <summary>What he doesn't spend: half a season's wages are safe.</summary>
    protected virtual decimal Reserve => 13 * Squad.Players.Sum(static player => player.Wage);

    /// <summary>What is given away each day.</summary>
    protected virtual void TakePresents()
    {
        Ask("ClaimDailyReward", new { RewardIndex = Login.DailyReward.rewardIndex, Multiplier = 1 });
        if (Ask("GetSponsorReward") != null) Ask("ClaimSponsorReward");
        foreach (var (id, status) in User.Achievements.ToList())
            if (status != AchievementStatus.Notified) Ask("SetAchievementNotified", new { Achievement = id });
    }

    private void ClaimTasks()
    {
        if (Ask("GetManagerLevelContent")?.ToObject<ManagerLevelContentReply>() is not { } tasks) return;
        foreach (var task in tasks.ManagerLevelContent.Where(static task => task.Num >= task.RequiredNum && !task.ClaimedReward))
            Ask("ClaimManagerLevelReward", new { clubId = Club.ID, rewardId = task.RewardId });
    }

    /// <summary>Those of the team stay.</summary>
    private void KeepContracts()
    {
        foreach (var player in Squad.Players.OrderByDescending(static player => player.CA).Take(Team).ToList())
            if (player.ContractDuration <= 1 && player.Age < player.RetireAge && User.money > player.ContractRenewCost)
                Ask("ExtendPlayerContract", new { SquadID = Squad.ID, PlayerID = player.ID });
    }

    protected FinancialRecordReply LookAhead() => Ask("GetFinancialRecord")!.ToObject<FinancialRecordReply>()!;

    /// <summary>The finance page shows which ticket price brings most.</summary>
    private void SetPrices()
    {
        var best = LookAhead().Gates.Index().MaxBy(static gate => gate.Item.Cash).Index;
        Ask("SetTicketPriceWinBonus", new { clubID = Club.ID, TicketPrice = All(best), WinBonus = All(0) });
    }

    private static Dictionary<CompetitiveType, int> All(int value) => new()
    {
        [CompetitiveType.League] = value, [CompetitiveType.ChampionLeague] = value, [CompetitiveType.Friendly] = value,
    };

    /// <summary>Somebody who is better than the weakest of the eleven, for what is left over.</summary>
    protected virtual void Buy()
    {
        if (Ask("GetTransferPlayer")?.ToObject<TransferListReply>() is not { } market) return;
        var (money, tokens, weakest) = (User.money - Reserve, User.goldCoin, Squad.LineUpPlayers.Min(static player => player.CA));
        var wanted = market.TransferPlayers.Where(player => player.MarketValue < money && player.TokenPrice <= tokens)
            .Where(player => player.CA > 1.03f * weakest && player.Age <= 30).MaxBy(static player => player.CA);
        if (wanted != null) Sign("BuyTransferPlayer", wanted);
        BuyStar();
    }

    /// <summary>For tokens: whoever helps the eleven most for them.</summary>
    protected virtual void BuyStar()
    {
        if (Ask("GetSpecialTransferPlayer")?.ToObject<SpecialTransferReply>() is not { } offered) return;
        var weakest = Squad.LineUpPlayers.Min(static player => player.CA);
        var star = offered.SpecialTransferPlayer.Players.Where(player => player.TokenPrice <= User.goldCoin - Savings)
            .Where(player => player.CA > 1.08f * weakest && player.Age <= 28).MaxBy(player => (player.CA - weakest) / player.TokenPrice);
        if (star != null) Sign("BuySpecialTransferPlayer", star);
    }

    protected void Sign(string action, PlayerData player)
    {
        if (Squad.Players.Count == FullSquad)
            Ask("SellPlayer", new { SquadID = Squad.ID, PlayerID = Squad.Players.MinBy(static player => player.CA)!.ID });
        Ask(action, new { PlayerID = player.ID });
        LineUp();
    }

    /// <summary>One after the other grows. With more tokens than he needs, it does at once.</summary>
    private void Build()
    {
        if (Club.CurrentFacilityUpgrade != FacilityType.None)
        {
            var cost = Login.GroundConfig.GetRushCost((Club.FacilityUpgradeDoneDate - Login.ServerTime).TotalMinutes);
            if (User.goldCoin > Plenty && User.goldCoin - cost > 2 * Savings) Ask("RushFacility");
            return;
        }
        foreach (var building in RankBuildings())
            if (GetCost(building) is > 0 and var cost && User.money - cost > Reserve
                && Ask("UpgradeFacility", new { FacilityType = building, clubID = Club.ID }) != null) return;
    }

    /// <summary>What he would like to build first.</summary>
    protected virtual IEnumerable<FacilityType> RankBuildings() =>
        Club.Ground.OrderBy(static building => (building.Value, building.Key != FacilityType.Stadium)).Select(static building => building.Key);

    protected decimal GetCost(FacilityType facility) => Login.GroundConfig.GetFacilityConfig(facility, Club.Ground[facility])?.NextUpgradeCost ?? 0;
}
