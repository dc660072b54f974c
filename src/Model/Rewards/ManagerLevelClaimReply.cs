using Quendrix.Model.Wire;

namespace Quendrix.Model.Rewards;

public sealed record ManagerLevelClaimReply(ManagerLevelClaimResult ManagerLevelClaimResult) : ServerReply;
