using Quendrix.Model.Rewards;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Rewards;

/// <summary>What managers get for coming back.</summary>
public sealed class RewardActions : Feature
{
    /// <param name="multiplier">More than one for somebody who has watched a video.</param>
    public DailyRewardReply ClaimDailyReward(int rewardIndex, int multiplier)
    {
        var calendar = GetCalendar(Account, Now);
        Refusal.If(calendar.ClamedReward || calendar.rewardIndex != rewardIndex, "error_reward_claimed");
        Refusal.If(multiplier != 1 && !Balance.Rewards.Videos.DailyRewardMultiplyChance.ContainsKey(multiplier), "No video earns that.");
        var reward = calendar.RewardConfig[rewardIndex];
        Purse.Receive(Income.Gift, Goods.Of(reward.Reward, reward.Amount * multiplier));
        Account.DailyRewards++;
        Account.LastDailyReward = Now;
        return new DailyRewardReply(ClaimedSuccess: true);
    }

    /// <summary>A day without a visit costs nothing: the calendar waits.</summary>
    internal static DailyRewardData GetCalendar(ManagerAccount account, DateTime now)
    {
        var isClaimed = account.LastDailyReward.Date >= now.Date;
        return new DailyRewardData
        {
            RewardConfig = Balance.Rewards.Daily,
            rewardIndex = (account.DailyRewards - (isClaimed ? 1 : 0)) % Balance.Rewards.Daily.Count,
            ClamedReward = isClaimed,
        };
    }
}
