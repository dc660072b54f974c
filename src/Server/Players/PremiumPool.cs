using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Server.Actions;
using Quendrix.Server.Balance;
using Quendrix.Server.Data;

namespace Quendrix.Server.Players;

/// <summary>The players that a club is offered for tokens. Better than its own, and new every few days.</summary>
internal static class PremiumPool
{
    /// <summary>Games ask as soon as the time is over, and their clocks may be a little ahead.</summary>
    private static readonly TimeSpan Ahead = TimeSpan.FromSeconds(5);

    public static SpecialTransferPlayer Get(Work work, ClubData club)
    {
        var pool = work.GetOrAdd<SpecialTransferPlayer>(club.ID);
        if (pool.LastResetDate.AddDays(Transfers.PremiumPool.DayToResetPool) <= work.Now + Ahead) Begin(work, pool, club);
        pool.VideosLeft = Transfers.PremiumVideos - work.GetOrAdd<PremiumVideos>(club.ID).Watched;
        return pool;
    }

    private static void Begin(Work work, SpecialTransferPlayer pool, ClubData club)
    {
        pool.ClubID = club.ID;
        pool.ResetCount = 0;
        pool.BoughtCount = 0;
        pool.LastResetDate = work.Now;
        work.GetOrAdd<PremiumVideos>(club.ID).Watched = 0;
        Renew(work, pool, club);
    }

    public static void Renew(Work work, SpecialTransferPlayer pool, ClubData club)
    {
        var scout = new Scout(work.NewRandom(), club.ClubLevel);
        pool.Players = [];
        for (var rank = 0; rank < Transfers.PremiumPlayers; rank++) pool.Players.Add(Scout.FindUnlike(pool.Players, () => scout.FindPremium(rank)));
    }

    /// <summary>Takes a player out. Somebody else comes in his place, and all cost more.</summary>
    public static PlayerData Take(Work work, SpecialTransferPlayer pool, ClubData club, Guid player)
    {
        var place = pool.Players.FindIndex(offered => offered.ID == player);
        Refusal.If(place < 0, "error_premium_gone");
        var bought = pool.Players[place];
        pool.Players[place] = Scout.FindUnlike(pool.Players, () => new Scout(work.NewRandom(), club.ClubLevel).FindPremium(place));
        pool.BoughtCount++;
        return bought;
    }
}
