using Quendrix.Model.Rewards;
using Quendrix.Model.Social;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Account;

/// <summary>What managers get for connecting their social account.</summary>
public sealed class FacebookActions : Feature
{
    public RewardReply ClaimFacebookLoginReward()
    {
        Refusal.If(!User.BindFBID, "error_facebook_not_connected");
        Refusal.If(User.IsClaimFbLoginReward, "error_reward_claimed");
        User.IsClaimFbLoginReward = true;
        Purse.Receive(Income.Gift, Goods.Sum(Balance.Rewards.FacebookLogin));
        return new RewardReply(Balance.Rewards.FacebookLogin);
    }

    public ShareCountReply AddTotalFbShare() => new(++User.TotalFbShare);

    public ShareCountReply GetTotalFbShare() => new(User.TotalFbShare);
}
