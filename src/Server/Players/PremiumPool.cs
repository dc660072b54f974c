using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Players;

/// <summary>The players that a club is offered for tokens. Better than its own, and new every few days.</summary>
internal static class PremiumPool
{
    public static SpecialTransferPlayer Get(Work work, ClubData club)
    {
        var pool = work.GetOrAdd<SpecialTransferPlayer>(club.ID);
        if (pool.LastResetDate.AddDays(Balance.Squads.PremiumPool.DayToResetPool) > work.Now) return pool;

        var random = work.NewRandom();
        pool.ClubID = club.ID;
        pool.Players = [.. Enumerable.Range(0, Balance.Squads.PremiumPlayers).Select(_ => MakePlayer(random, club.ClubLevel))];
        pool.ResetCount = 0;
        pool.BoughtCount = 0;
        pool.LastResetDate = work.Now;
        return pool;
    }

    private static PlayerData MakePlayer(Random random, int leagueLevel)
    {
        var percent = (float)random.Between(Balance.Newcomers.Premium.Least, Balance.Newcomers.Premium.Most);
        return new PlayerMaker(random).Make(
            random.Pick(Nation.All), random.Pick([ROLES.BT, ROLES.BL, ROLES.AR]), random.Pick(CricketSpeciality.All).ID,
            Balance.Squads.Quality(leagueLevel).GetCAFromPercent(percent));
    }
}
