using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>What a manager gets for coming back, day by day.</summary>
internal static class DailyCalendar
{
    /// <summary>A day without a visit costs nothing: the calendar waits.</summary>
    public static DailyRewardData Open(Work work, ManagerAccount account)
    {
        var isClaimed = account.LastDailyReward.Date >= work.Now.Date;
        var days = Balance.Rewards.GetDaily(Balance.Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(work.Look<ClubData>(account.ClubId).ClubLevel));
        return new DailyRewardData
        {
            RewardConfig = days,
            rewardIndex = (account.DailyRewards - (isClaimed ? 1 : 0)) % days.Count,
            ClamedReward = isClaimed,
        };
    }
}
