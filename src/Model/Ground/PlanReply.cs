using Quendrix.Model.Wire;

namespace Quendrix.Model.Ground;

/// <summary>How many construction plans the manager has now.</summary>
public sealed record PlanReply(int ConstructionPlanTicket) : ServerReply;
