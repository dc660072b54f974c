using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="Success">False when there is no such club; then nothing else comes.</param>
public sealed record ClubCompareReply(bool Success, ClubCompareData? OwnClub, ClubCompareData? OpponentClub) : ServerReply
{
    public override bool IsDone => Success;
}
