using Quendrix.Model.Wire;

namespace Quendrix.Model.Chat;

/// <param name="Ticket">Opens one chat connection for the club that asked, within the next moments.</param>
public sealed record ChatTicketReply(string Ticket) : ServerReply;
