using Quendrix.Model.Rewards;
using Quendrix.Model.Social;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Account;

/// <summary>What managers get for connecting their social account.</summary>
public sealed class FacebookActions : Feature
{
    private static readonly FacebookSheet Sheet = new();

    public RewardReply ClaimFacebookLoginReward()
    {
        Refusal.If(!User.BindFBID, "error_facebook_not_connected");
        Refusal.If(User.IsClaimFbLoginReward, "error_reward_claimed");
        var reward = RewardSheet.Read(Sheet.Read(Work.Options.Folder, Now));
        Refusal.If(reward.Count == 0, "error_reward_missing");
        User.IsClaimFbLoginReward = true;
        Purse.Receive(Income.Gift, Goods.Sum(reward));
        return new RewardReply(reward);
    }

    public ShareCountReply AddTotalFbShare() => new(++User.TotalFbShare);

    public ShareCountReply GetTotalFbShare() => new(User.TotalFbShare);
}
