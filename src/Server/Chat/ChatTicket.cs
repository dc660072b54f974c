using System.Globalization;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Chat;

/// <summary>
/// Says who somebody is, for a moment, and that this server has written it. Nobody has to remember it. It is worth nothing any more once the
/// account has moved to another device.
/// </summary>
/// <param name="Recoveries">How often it had moved by then.</param>
internal readonly record struct ChatTicket(Guid Club, int Recoveries)
{
    public static string Write(Work work, ManagerAccount manager)
    {
        var text = $"{manager.ClubId:N}.{manager.Recoveries}.{(work.Now + Balance.Chats.Ticket).Ticks}";
        return $"{text}.{Secrets.Sign(work.Options.Folder, text)}";
    }

    /// <returns>Null for a ticket that is forged, too old or worth nothing.</returns>
    public static ChatTicket? Read(Work work, string text)
    {
        if (text.LastIndexOf('.') is not (> 0 and var end) || !Secrets.IsSigned(work.Options.Folder, text[..end], text[(end + 1)..]))
            return null;
        var parts = text[..end].Split('.');
        var ticket = new ChatTicket(Guid.Parse(parts[0]), int.Parse(parts[1], CultureInfo.InvariantCulture));
        return long.Parse(parts[2], CultureInfo.InvariantCulture) >= work.Now.Ticks && ticket.IsWorthSomething(work) ? ticket : null;
    }

    public bool IsWorthSomething(Work work) => work.ManagerOf(Club)?.Recoveries == Recoveries;
}
