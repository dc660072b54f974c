using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <param name="ItemRequestList">By the club that has asked. Those that are filled stay until they expire.</param>
public sealed record ItemRequestListReply(Dictionary<Guid, AllianceItemRequestedModel> ItemRequestList) : ServerReply;
