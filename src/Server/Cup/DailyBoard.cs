using Quendrix.Model.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Cup;

/// <summary>The rewards for cup matches won on one day. After the last there is none until tomorrow.</summary>
internal static class DailyBoard
{
    /// <summary>Begins anew each day. A reward that was earned still waits for its owner.</summary>
    public static void Open(Work work, ClubData club)
    {
        var (campaign, today, next) = (work.GetOrAdd<CupCampaign>(club.ID), work.Now.Date, club.DailyCupRewardData.FirstOrDefault());
        if (campaign.Day == today) return;

        // Opponents who were drawn and never played.
        foreach (var over in campaign.Draws.Keys.Where(cup => !work.TryGet<TimedCup>(cup, out _)).ToList()) campaign.Draws.Remove(over);
        var isEarned = next?.CurrentWin >= next?.WinsNeeded;
        club.CupDailyWin = 0;
        (campaign.Day, campaign.Claimed) = (today, isEarned ? -1 : 0);
        if (isEarned) next!.ValidDate = today;
        else Offer(work, club);
    }

    public static void CountWin(ClubData club)
    {
        club.CupDailyWin++;
        if (club.DailyCupRewardData is not [var next, ..]) return;
        next.CurrentWin = Math.Min(next.CurrentWin + 1, next.WinsNeeded);
    }

    /// <summary>Gives what was earned, and offers the next reward.</summary>
    public static void Claim(Work work, ClubData club, Purse purse, int times)
    {
        purse.Receive(Income.CompetitivePrize, club.DailyCupRewardData[0].Goods * times);
        work.GetOrAdd<CupCampaign>(club.ID).Claimed++;
        Offer(work, club);
    }

    private static void Offer(Work work, ClubData club)
    {
        var next = Balance.Cups.DailyRewards.ElementAtOrDefault(work.GetOrAdd<CupCampaign>(club.ID).Claimed);
        club.DailyCupRewardData = next == null ? [] : [next with { id = Guid.NewGuid(), ValidDate = work.Now.Date }];
    }
}
