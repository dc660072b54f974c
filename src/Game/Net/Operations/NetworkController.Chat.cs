using Quendrix.Model.Chat;

namespace Quendrix.Game.Net;

/// <summary>The way to the second connection, which carries the chat.</summary>
partial class NetworkController
{
    public Uri ChatAddress => new(Servers[ServerSelect].Socket, "/ChatWS/");

    public ServerCall<ChatTicketReply> GetChatTicket() => Ask<ChatTicketReply>("GetChatTicket");
}
