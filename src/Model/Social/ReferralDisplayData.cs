using Quendrix.Model.Account;

namespace Quendrix.Model.Social;

/// <summary>A goal, and how far a club has come with it.</summary>
public sealed record ReferralDisplayData(ReferralGoal Goal, int CurrentProgress, bool HasClaimed)
{
    public bool ReachTargetProgress => CurrentProgress >= Goal.Target;

    public bool CanClaim => ReachTargetProgress && !HasClaimed;

    /// <summary>What can be claimed comes first, and what has been claimed last.</summary>
    public static List<ReferralDisplayData> CreateReferralPopulatingList(ClubData club, IEnumerable<ReferralGoal> goals, ReferralRole role) =>
    [
        .. goals.Where(goal => goal.Role == role)
            .Select(goal => new ReferralDisplayData(goal,
                Math.Min(goal.Target, club.ReferralProgress.GetValueOrDefault(goal.Type)), club.ReferralRewards.GetValueOrDefault(goal.ReferralID)))
            .OrderBy(static row => row.HasClaimed ? 2 : row.CanClaim ? 0 : 1),
    ];
}
