using Quendrix.Model.Cup;
using Quendrix.Model.Ground;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Bench.Seasons;

/// <summary>Trains and plays cups daily as the game invites to, looks after his players, buys and builds when he can afford it.</summary>
internal class SensibleManager(ActionTable server, Store store, string name) : SimulatedManager(server, store, name)
{
    private static readonly string[] Drills = ["Partner Bowling", "Chase Balls", "Defence Batting"];

    /// <summary>What he doesn't spend: a month's wages are safe.</summary>
    protected virtual decimal Reserve => 26 * Squad.Players.Sum(static player => player.Wage) / 2;

    protected virtual int Trainings => 3;

    protected virtual int CupMatches => 3;

    /// <summary>How often he spends tokens on somebody whom only his club is offered.</summary>
    protected virtual int DaysBetweenStars => 28;

    protected override void Work(int day)
    {
        Ask("ClaimDailyReward", new { RewardIndex = Login.DailyReward.rewardIndex, Multiplier = 1 });
        KeepContracts();
        if (day % DaysBetweenStars == 1) BuyStar();
        if (day % 3 == 0) Buy();
        for (var i = 0; i < Trainings; i++) Train();
        for (var i = 0; i < CupMatches; i++) PlayCup();
        ClaimTasks();
        Build();
        Care();
        LineUp();
    }

    /// <summary>Those of the team, and others while there is money.</summary>
    private void KeepContracts()
    {
        var team = Squad.Players.OrderByDescending(static player => player.CA).ToList();
        foreach (var player in team.Where(static player => player.ContractDuration <= 1 && player.Age < player.RetireAge))
            if (team.IndexOf(player) < 14 && User.money > player.ContractRenewCost)
                Ask("ExtendPlayerContract", new { SquadID = Squad.ID, PlayerID = player.ID });
    }

    /// <summary>Somebody who is better than the weakest of the eleven, for what is left over.</summary>
    protected virtual void Buy()
    {
        if (Ask("GetTransferPlayer")?.ToObject<TransferListReply>() is not { } market) return;
        var (money, tokens) = (User.money - Reserve, User.goldCoin);
        var weakest = Squad.LineUpPlayers.Min(static player => player.CA);
        var wanted = market.TransferPlayers.Where(player => player.MarketValue < money && player.TokenPrice <= tokens && player.CA > 1.03f * weakest
            && player.Age < 30)
            .MaxBy(static player => player.CA);
        if (wanted == null) return;
        if (Squad.Players.Count >= 24)
            Ask("SellPlayer", new { SquadID = Squad.ID, PlayerID = Squad.Players.MinBy(static player => player.CA)!.ID });
        Ask("BuyTransferPlayer", new { PlayerID = wanted.ID });
    }

    private void BuyStar()
    {
        if (Squad.Players.Count >= 25 || Ask("GetSpecialTransferPlayer")?.ToObject<SpecialTransferReply>() is not { } offered) return;
        var (tokens, weakest) = (User.goldCoin, Squad.LineUpPlayers.Min(static player => player.CA));
        var wanted = offered.SpecialTransferPlayer.Players.Where(player => player.TokenPrice <= tokens && player.CA > 1.1f * weakest && player.Age < 28)
            .MaxBy(player => (player.CA - weakest) / player.TokenPrice);
        if (wanted != null) Ask("BuySpecialTransferPlayer", new { PlayerID = wanted.ID });
    }

    private void Train()
    {
        var fit = Squad.Players.Where(static player => player.InjuryID == 0 && player.Condition > 55).Select(static player => player.ID).ToList();
        if (fit.Count < 4) return;
        if (Ask("GetTrainingResult", new { PlayerList = fit, DrillList = Drills, IsWatchAds = false }) == null) return;
        if (!Squad.TrainingRewardReadyToClaimed) return;
        var offer = Ask("GetTrainingReward")?["TrainingReward"]?[0];
        if (offer != null) Ask("ClaimTrainingReward", new { Reward = offer });
    }

    private void PlayCup()
    {
        if (Squad.LineUpPlayers.Average(static player => player.Condition) < 60) return;
        if (Ask("GetCupLobbyInfo")?.ToObject<CupLobbyReply>() is not { } lobby) return;
        foreach (var prize in lobby.UnClaimedRewards) Ask("ClaimUnclaimedReward", new { rewardId = prize.RewardId });
        var cup = lobby.CupData[^1].id;
        if (Ask("RequestCupOpponent", new { cupId = cup })?["CupMatchingData"]?["MatchInfo"] is not { } match) return;
        Ask("RequestNewCupGame", new { cupId = cup, matchData = match, isSkipLiveMatch = true });
        foreach (var reward in Club.DailyCupRewardData.Where(static reward => reward.CurrentWin >= reward.WinsNeeded).ToList())
            Ask("ClaimDailyCupReward", new { rewardId = reward.id, watchVideo = false });
    }

    private void ClaimTasks()
    {
        if (Ask("GetManagerLevelContent")?.ToObject<ManagerLevelContentReply>() is not { } tasks) return;
        foreach (var task in tasks.ManagerLevelContent.Where(static task => task.Num >= task.RequiredNum && !task.ClaimedReward))
            Ask("ClaimManagerLevelReward", new { clubId = Club.ID, rewardId = task.RewardId });
    }

    private void Build()
    {
        if (Club.CurrentFacilityUpgrade != FacilityType.None) return;
        foreach (var (facility, _) in Club.Ground.OrderBy(static building => (building.Value, building.Key != FacilityType.Stadium)))
        {
            var cost = Login.GroundConfig.GetFacilityConfig(facility, Club.Ground[facility])?.NextUpgradeCost ?? 0;
            if (cost > 0 && User.money - cost > Reserve && Ask("UpgradeFacility", new { FacilityType = facility, clubID = Club.ID }) != null)
                return;
        }
    }

    private void Care()
    {
        var needs = new Preparation(Squad, Login.InAppItemData, Login.ServerTime);
        Give("UseHealthPack", "DayList", needs.HealthPacks, User.healthPacks);
        Give("UseRestPack", "RestPackList", needs.RestPacks, User.recoveryPacks);
        Give("UseMoralePack", "MoralePackList", needs.MoralePacks, User.moralePacks - 5);
    }

    private void Give(string action, string list, IReadOnlyDictionary<Guid, int> needs, int stock)
    {
        var given = new Dictionary<Guid, int>();
        foreach (var (player, packs) in needs.Where(need => need.Value > 0 && need.Value <= stock))
        {
            if (packs > stock) continue;
            given[player] = packs;
            stock -= packs;
        }
        if (given.Count > 0)
            Ask(action, new Dictionary<string, object> { ["SquadID"] = Squad.ID, ["PlayerList"] = given.Keys.ToList(), [list] = given.Values.ToList() });
    }

    /// <summary>The best who are fit.</summary>
    protected virtual void LineUp()
    {
        var squad = SquadData.Clone(Squad);
        SquadBuilder.LineUpAnew(squad, Login.ServerTime);
        Ask("UpdateSquadData", new
        {
            SquadID = squad.ID,
            Formation = squad.LineUp,
            SubSquad = new { BattingList = squad.Batters, BowlerList = squad.Bolwers, WicketKeeperList = squad.WicketKeepers },
            Tactics = squad.NewTactics,
        });
    }
}
