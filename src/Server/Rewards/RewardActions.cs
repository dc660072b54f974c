using Quendrix.Model.Rewards;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Rewards;

/// <summary>What managers get for coming back.</summary>
public sealed class RewardActions : Feature
{
    public DailyCalendarReply GetDailyReward() => new(DailyCalendar.Open(Work, Account));

    /// <param name="multiplier">More than one for somebody who has watched a video.</param>
    public DailyRewardReply ClaimDailyReward(int rewardIndex, int multiplier)
    {
        var calendar = DailyCalendar.Open(Work, Account);
        Refusal.If(calendar.ClamedReward || calendar.rewardIndex != rewardIndex, "error_reward_claimed");
        Refusal.If(multiplier != 1 && !Balance.Rewards.Videos.DailyRewardMultiplyChance.ContainsKey(multiplier), "No video earns that.");
        if (multiplier != 1) TakeVideoOfDay();
        var reward = calendar.RewardConfig[rewardIndex];
        Purse.Receive(Income.Gift, Goods.Of(reward.Reward, reward.Amount * multiplier));
        Account.DailyRewards++;
        Account.LastDailyReward = Now;
        return new DailyRewardReply(ClaimedSuccess: true);
    }
}
