using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Rewards;

/// <summary>What managers get for coming back.</summary>
public sealed class RewardActions : Feature
{
    /// <param name="multiplier">More than one for somebody who has watched a video.</param>
    public DailyRewardReply ClaimDailyReward(int rewardIndex, int multiplier)
    {
        var calendar = GetCalendar(Work, Account);
        Refusal.If(calendar.ClamedReward || calendar.rewardIndex != rewardIndex, "error_reward_claimed");
        Refusal.If(multiplier != 1 && !Balance.Rewards.Videos.DailyRewardMultiplyChance.ContainsKey(multiplier), "No video earns that.");
        var reward = calendar.RewardConfig[rewardIndex];
        Purse.Receive(Income.Gift, Goods.Of(reward.Reward, reward.Amount * multiplier));
        Account.DailyRewards++;
        Account.LastDailyReward = Now;
        return new DailyRewardReply(ClaimedSuccess: true);
    }

    /// <summary>A day without a visit costs nothing: the calendar waits.</summary>
    internal static DailyRewardData GetCalendar(Work work, ManagerAccount account)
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
