using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;
using Quendrix.Server.Squad;

namespace Quendrix.Server.Training;

/// <summary>What the physio centre does for the whole squad at once.</summary>
public sealed class PhysioActions : Feature
{
    /// <summary>Gives what the players would else wait hours for.</summary>
    public ServerReply SpeedUpRestCycle(Guid squadID)
    {
        CheckSquad(squadID);
        CheckNotPlaying();
        Condition.Settle(Squad, Now);
        var items = Balance.Money.Items;
        Refusal.If(Squad.Players.TrueForAll(static player => player.Condition >= 100), "error_nobody_tired");
        Purse.Pay(Expense.Care, new Goods { RestPacks = items.RestPackUsedPerCycle });
        foreach (var player in Squad.Players) player.Condition = Math.Min(player.Condition + items.RestCycleEffect, 100);
        return new ServerReply { CricketSquadData = Squad };
    }
}
