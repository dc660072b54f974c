using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Squad;

/// <summary>Players recover by themselves: from injuries day by day, from matches and training a little every few hours.</summary>
internal static class Condition
{
    /// <summary>Gives what the time since the last update has earned. The next update then lies ahead.</summary>
    public static void Settle(SquadData squad, DateTime now)
    {
        foreach (var player in squad.Players.Where(static player => player.InjuryID != 0)) SettleInjury(player, now);

        var limits = Balance.Squads.Limits;
        var period = TimeSpan.FromHours(limits.ConditionAddForPeriod);
        var periods = (int)Math.Min((now - squad.LastUpdatedCondition) / period, 1000);
        if (periods < 1) return;

        foreach (var player in squad.Players)
            player.Condition = Math.Min(player.Condition + periods * limits.ConditionRegain, 100);
        squad.LastUpdatedCondition = now - new TimeSpan((now - squad.LastUpdatedCondition).Ticks % period.Ticks);
    }

    private static void SettleInjury(PlayerData player, DateTime now)
    {
        player.RecoveryRemain = (int)Math.Ceiling((player.injuryRecoveryDate - now).TotalDays);
        if (player.RecoveryRemain < 1) player.Heal();
    }
}
