using Quendrix.Model.Account;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Account;

/// <summary>What managers get for joining the game's community.</summary>
public sealed class CommunityActions : Feature
{
    /// <summary>Once. The amounts are the server's own, whatever the request says.</summary>
    public RewardReply ClaimDiscordReward()
    {
        Refusal.If(User.isClaimDiscordReward, "error_reward_claimed");
        User.isClaimDiscordReward = true;
        foreach (var (reward, amount) in Balance.Rewards.Discord) User.ClaimReward(reward, amount);
        return new RewardReply(Balance.Rewards.Discord) { CurrentInAppItem = User.ItemCounts };
    }
}
