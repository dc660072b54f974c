using Quendrix.Model.Wire;

namespace Quendrix.Model.Shops;

/// <summary>The present for a video on the home page was paid.</summary>
/// <param name="HomePageClaimCount">How many the manager has had today.</param>
public sealed record HomePageRewardReply(int HomePageClaimCount) : ServerReply;
