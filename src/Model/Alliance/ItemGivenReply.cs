using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <summary>A pack has changed hands.</summary>
/// <param name="CurrentFavour">All that the giver has now.</param>
/// <param name="ThankedBy">The manager's name, if he is there and says so at once.</param>
public sealed record ItemGivenReply(
    AllianceError GiveItemSuccess, int CurrentFavour, Dictionary<Guid, AllianceItemRequestedModel> ItemRequestList, string? ThankedBy) : ServerReply;
