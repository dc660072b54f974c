using Quendrix.Model.Rewards;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Account;

/// <summary>What managers get for joining the game's community.</summary>
public sealed class CommunityActions : Feature
{
    /// <summary>Once. The amounts are the server's own, whatever the request says.</summary>
    public RewardReply ClaimDiscordReward()
    {
        Refusal.If(User.isClaimDiscordReward, "error_reward_claimed");
        User.isClaimDiscordReward = true;
        var reward = DiscordConfig.ReadReward(Work);
        Purse.Receive(Income.Gift, Goods.Sum(reward));
        return new RewardReply(reward);
    }
}
