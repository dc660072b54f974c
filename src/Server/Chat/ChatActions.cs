using Quendrix.Model.Chat;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Chat;

/// <summary>Lets the game open its second connection, and tells it with whom its manager talks there.</summary>
public sealed class ChatActions : Feature
{
    public ChatTicketReply GetChatTicket() => new(ChatTicket.Write(Work, Account));
}
