using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="TraineeDetails">The most experienced of them.</param>
/// <param name="GraduatesCount">Who needs no mentor any more.</param>
public sealed record TraineesReply(List<FriendDetail> TraineeDetails, int TotalTrainee, int GraduatesCount) : ServerReply;
