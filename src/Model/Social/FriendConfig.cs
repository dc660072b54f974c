namespace Quendrix.Model.Social;

public sealed class FriendConfig
{
    public int MaximumFriends { get; set; }
    public int MaximumFriendsReturnBySearch { get; set; }

    /// <summary>Hours before the same friend can be helped again.</summary>
    public int FriendConstructionCoolDown { get; set; }
    public int FriendConstructionTicketPerDay { get; set; }
    public int FriendConstructionDeductTime { get; set; }

    /// <summary>Rest packs for helping.</summary>
    public int FriendConstructionRestPackReward { get; set; }
    public int MinimumMentorLevel { get; set; }
    public int MaximumTraineeSendToClient { get; set; }
    public List<ReferralGoal> ReferralGoals { get; set; } = [];
}
