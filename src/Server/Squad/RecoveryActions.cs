using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Squad;

/// <summary>
/// What brings tired, injured and unhappy players back into shape. Packs that a player has no use for stay with the club.
/// </summary>
public sealed class RecoveryActions : Feature
{
    private static InAppItemConfig Items => Balance.Money.Items;

    public ServerReply UseRestPack(Guid squadID, List<Guid> playerList, List<int> restPackList)
    {
        Purse.Pay(Expense.Care, new Goods { RestPacks = Use(squadID, playerList, restPackList, Rest) });
        return new ServerReply { CricketSquadData = Squad };
    }

    public ServerReply UseMoralePack(Guid squadID, List<Guid> playerList, List<int> moralePackList)
    {
        Purse.Pay(Expense.Care, new Goods { MoralePacks = Use(squadID, playerList, moralePackList, Cheer) });
        return TellPlayers(playerList);
    }

    /// <param name="dayList">Packs, not days.</param>
    public ServerReply UseHealthPack(Guid squadID, List<Guid> playerList, List<int> dayList)
    {
        Purse.Pay(Expense.Care, new Goods { HealthPacks = Use(squadID, playerList, dayList, Heal) });
        return TellPlayers(playerList);
    }

    public ServerReply WatchPreparationConditionAds(Guid squadID) => Help(squadID, static player =>
        player.Condition = Math.Min(player.Condition + Balance.Rewards.Videos.PreparationBarConditionIncrease, 100));

    public ServerReply WatchPreparationMoraleAds(Guid squadID) => Help(squadID, static player =>
        player.Morale = Math.Min(player.Morale + Balance.Rewards.Videos.PreparationBarMoraleIncrease, 100));

    private static int Rest(PlayerData player, int packs)
    {
        var used = Math.Min(packs, Items.GetRequiredRestPackToRecover(100 - player.ConditionInt));
        player.Condition = Math.Min(player.Condition + used * Items.RestPackEffect, 100);
        return used;
    }

    private static int Cheer(PlayerData player, int packs)
    {
        if (player.Morale >= 100) return 0;
        packs = Math.Min(packs, Items.GetRequiredMoralePackToRecover(100 - player.Morale));
        var best = Items.MoralePackEffectValue!.Where(row => row.MoralePackUsed <= packs).OrderBy(row => row.Effect).LastOrDefault();
        player.Morale = Math.Min(player.Morale + best.Effect, 100);
        return best.MoralePackUsed;
    }

    /// <summary>Too few packs for the whole injury still shorten it.</summary>
    private int Heal(PlayerData player, int packs)
    {
        var items = Balance.Money.GetItems(Club.ClubLevel);
        var enough = items.GetRequiredHealthPackForInjury(player.RecoveryRemain);
        if (packs >= enough)
        {
            player.Heal();
            return enough;
        }
        var best = items.HealthPackEffectValue!.Where(row => row.HealthPackUsed <= packs).OrderBy(row => row.Day).LastOrDefault();
        player.RecoveryRemain -= best.Day;
        player.injuryRecoveryDate = player.injuryRecoveryDate.AddDays(-best.Day);
        return best.HealthPackUsed;
    }

    /// <param name="give">Gives a player up to so many packs, and answers how many he needed.</param>
    /// <returns>The packs to pay.</returns>
    private int Use(Guid squadID, List<Guid> players, List<int> packs, Func<PlayerData, int, int> give)
    {
        Prepare(squadID);
        Refusal.If(players.Count != packs.Count || packs.Exists(static count => count < 0), "Each player needs a number of packs.");
        Refusal.If(!players.TrueForAll(Squad.IsInSquad), "error_squad_players");
        return players.Zip(packs, (player, count) => give(Squad.GetPlayerData(player)!, count)).Sum();
    }

    private ServerReply TellPlayers(List<Guid> players) =>
        new() { CricketPlayerList = [.. players.Select(Squad.GetPlayerData).OfType<PlayerData>()] };

    private ServerReply Help(Guid squadID, Action<PlayerData> help)
    {
        Prepare(squadID);
        TakeVideoOfDay();
        foreach (var player in Squad.LineUpAndSubstitutes) help(player);
        return new ServerReply { CricketSquadData = Squad };
    }

    private void Prepare(Guid squadID)
    {
        CheckSquad(squadID);
        CheckNotPlaying();
        Condition.Settle(Squad, Now);
    }
}
