using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <summary>The other members know what the club lacks.</summary>
public sealed record ItemRequestReply(AllianceError ItemRequestSuccess, Dictionary<Guid, AllianceItemRequestedModel> ItemRequestList) : ServerReply;
