using Quendrix.Model.Rewards;
using Quendrix.Model.Training;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Training;

/// <summary>What sponsors give for a day of training.</summary>
public sealed class SponsorActions : Feature
{
    private TrainingDay Day => TrainingDay.Open(Work, ClubId);

    /// <summary>A manager who was torn away after a video hasn't watched it for nothing.</summary>
    public TrainingRewardsReply GetTrainingReward()
    {
        CheckOffer();
        return new TrainingRewardsReply(Day.Offer, Day.Multiplier > 1 ? Day.Multiplier : null);
    }

    /// <param name="step">1 for the first video, 2 for the next.</param>
    public ServerReply WatchTrainingRewardAds(int step)
    {
        CheckOffer();
        var multipliers = Balance.Rewards.Videos.TrainingRewardMultiply;
        Refusal.If(step != Day.Multiplier || !multipliers.ContainsKey(step), "No video earns that.");
        TakeVideoOfDay();
        Day.Multiplier = multipliers[step];
        return new ServerReply();
    }

    /// <param name="reward">One of those offered.</param>
    public ClaimedRewardReply ClaimTrainingReward(TrainingReward reward)
    {
        CheckOffer();
        Refusal.If(!Day.Offer.Contains(reward), "This isn't on offer.");
        Purse.Receive(Income.TrainingReward, Goods.Of(reward.Reward, reward.Amount * Day.Multiplier));
        Day.Claim(Work, ClubId);
        Work.Tell(new TrainingRewardClaimed(ClubId));
        return new ClaimedRewardReply(ClaimedSuccess: true) { CricketSquadData = Squad };
    }

    private void CheckOffer() => Refusal.If(Day.Offer.Count == 0, "error_reward_claimed");
}
