using Quendrix.Model.Rewards;

namespace Quendrix.Model.Chat;

/// <summary>A member asks his alliance for packs.</summary>
public sealed class ChatHubAllianceItemRequest() : ChatHubMessageBase(ChatHubMessageBaseType.AllianceItemRequest)
{
    public ItemPackType RequestedItem { get; set; }
}
