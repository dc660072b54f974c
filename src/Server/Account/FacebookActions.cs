using Quendrix.Model.Account;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Account;

/// <summary>What managers get for connecting their social account.</summary>
public sealed class FacebookActions : Feature
{
    public RewardReply ClaimFacebookLoginReward()
    {
        Refusal.If(!User.BindFBID, "error_facebook_not_connected");
        Refusal.If(User.IsClaimFbLoginReward, "error_reward_claimed");
        User.IsClaimFbLoginReward = true;
        foreach (var (reward, amount) in Balance.Rewards.FacebookLogin) User.ClaimReward(reward, amount);
        return new RewardReply(Balance.Rewards.FacebookLogin) { CurrentInAppItem = User.ItemCounts };
    }

    public ShareCountReply AddTotalFbShare() => new(++User.TotalFbShare);
}
