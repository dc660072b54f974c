using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Rewards;
using Quendrix.Model.Social;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Social;

/// <summary>Who teaches whom, and what both get for it.</summary>
public sealed class MentorActions : Feature
{
    /// <summary>A mentor whose club is gone is forgotten. What he has brought is paid before.</summary>
    public MentorReply GetMentorDetail()
    {
        Refusal.If(!Club.HasMentor, "error_no_mentor");
        if (Work.TryGet<ClubData>(Club.MentorClubID, out var mentor))
            return new MentorReply(People.Describe(Work, Club, mentor.ID)) { ClubData = Club };
        foreach (var goal in Balance.Rewards.Friends.ReferralGoals.Where(static goal => goal.Role == ReferralRole.Trainee))
            if (Club.ReferralRewards.TryGetValue(goal.ReferralID, out var isClaimed) && !isClaimed) ClaimReferralReward(goal.ReferralID);
        Club.MentorClubID = Guid.Empty;
        return new MentorReply(null) { ClubData = Club, TokenLeft = User.goldCoin };
    }

    public TraineesReply GetTraineeDetail()
    {
        Referrals.Count(Work, ClubId);
        var trainees = People.Describe(Work, Club, Club.TraineeClubsID);
        return new TraineesReply(
        [
            .. trainees.Take(Balance.Rewards.Friends.MaximumTraineeSendToClient),
        ], trainees.Count, Club.GraduatesCount) { ClubData = Club };
    }

    /// <summary>Once for each goal.</summary>
    public ReferralRewardReply ClaimReferralReward(string rewardID)
    {
        var goal = Balance.Rewards.Friends.ReferralGoals.Find(goal => goal.ReferralID == rewardID);
        Refusal.If(goal is null || !Referrals.IsReached(Club, goal), "error_goal_not_reached");
        Refusal.If(Club.ReferralRewards.GetValueOrDefault(rewardID), "error_reward_claimed");
        Club.ReferralRewards[rewardID] = true;
        var emblem = Array.Find(IdentityCatalogue.Emblems, emblem => emblem.ID == goal!.EmblemReward);
        var jersey = Array.Find(IdentityCatalogue.Jerseys, jersey => jersey.ID == goal!.JerseyReward);
        if (emblem is not null) Club.Receive(new ClubEmblemData(emblem));
        if (jersey is not null) Club.Receive(new ClubJerseyData(jersey));
        Purse.Receive(Income.Gift, new Goods { Tokens = goal!.TokenReward });
        return new ReferralRewardReply(emblem, jersey, goal.TokenReward) { ClubData = Club, TokenLeft = User.goldCoin };
    }
}
