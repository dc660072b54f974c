using Quendrix.Model.Cup;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Bench.Seasons;

/// <summary>Trains and plays cups daily as the game invites to, looks after his players, buys and builds when he can afford it.</summary>
internal partial class SensibleManager(ActionTable server, Store store, string name) : SimulatedManager(server, store, name)
{
    /// <summary>So many rest packs wait for who was away. He trains the more and rests his players in between, until they are used up.</summary>
    private const int PiledUp = 100;

    /// <summary>In a day.</summary>
    public int Trainings { get; init; } = 3;

    /// <summary>In a day.</summary>
    public int CupMatches { get; init; } = 3;

    public int DaysBetweenPurchases { get; init; } = 3;

    public bool Builds { get; init; } = true;

    /// <summary>Whoever has less needn't train.</summary>
    protected virtual float LeastCondition => 55;

    protected virtual string[] Drills { get; } = ["Partner Bowling", "Chase Balls", "Defence Batting"];

    protected override void Work(int day)
    {
        Manage(day);
        Exercise();
        GetReady();
    }

    protected void Manage(int day)
    {
        TakePresents();
        KeepContracts();
        if (day % DaysBetweenPurchases == 0)
        {
            SetPrices();
            Buy();
        }
        if (Builds) Build();
    }

    protected void GetReady()
    {
        Care();
        LineUp();
    }

    protected void Exercise()
    {
        for (var rounds = 1 + User.recoveryPacks / PiledUp; rounds > 0; rounds--)
        {
            for (var i = 0; i < Trainings; i++) Train();
            if (rounds > 1) Care();
        }
        for (var i = 0; i < CupMatches; i++) PlayCup();
        ClaimTasks();
    }

    private void Train()
    {
        var fit = Squad.Players.Where(player => player.InjuryID == 0 && player.Condition > LeastCondition).Select(static player => player.ID).ToList();
        if (fit.Count < 4 || Ask("GetTrainingResult", new { PlayerList = fit, DrillList = Drills, IsWatchAds = false }) == null) return;
        if (!Squad.TrainingRewardReadyToClaimed || Ask("GetTrainingReward")?["TrainingReward"] is not { } offers) return;
        Ask("ClaimTrainingReward", new { Reward = offers.FirstOrDefault(static offer => (string?)offer["Reward"] == "Token") ?? offers[0] });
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

    private void Care()
    {
        var needs = new Preparation(Squad, Login.InAppItemData, Login.ServerTime);
        Give("UseHealthPack", "DayList", needs.HealthPacks, User.healthPacks);
        Give("UseRestPack", "RestPackList", needs.RestPacks, User.recoveryPacks);
        Give("UseMoralePack", "MoralePackList", needs.MoralePacks, User.moralePacks);
    }

    /// <summary>Whoever needs most gets them first.</summary>
    private void Give(string action, string list, IReadOnlyDictionary<Guid, int> needs, int stock)
    {
        var given = new Dictionary<Guid, int>();
        foreach (var (player, packs) in needs.OrderByDescending(static need => need.Value))
        {
            if (packs > stock) continue;
            given[player] = packs;
            stock -= packs;
        }
        if (given.Count > 0)
            Ask(action, new Dictionary<string, object> { ["SquadID"] = Squad.ID, ["PlayerList"] = given.Keys.ToList(), [list] = given.Values.ToList() });
    }

    /// <summary>The best who are fit.</summary>
    protected void LineUp()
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
