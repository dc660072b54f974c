using System.Globalization;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Chat;

/// <summary>Says who somebody is, for a moment, and that this server has written it. Nobody has to remember it.</summary>
internal static class ChatTicket
{
    public static string Write(Work work, ManagerAccount manager)
    {
        var text = $"{manager.ClubId:N}.{manager.Recoveries}.{(work.Now + Balance.Chats.Ticket).Ticks}";
        return $"{text}.{Secrets.Sign(work.Options.Folder, text)}";
    }

    /// <returns>The club that may speak here; null for a ticket that is forged, too old or of an account that has moved away.</returns>
    public static Guid? Read(Work work, string ticket)
    {
        if (ticket.LastIndexOf('.') is not (> 0 and var end) || !Secrets.IsSigned(work.Options.Folder, ticket[..end], ticket[(end + 1)..]))
            return null;
        var parts = ticket[..end].Split('.');
        var (club, recoveries, until) =
            (Guid.Parse(parts[0]), int.Parse(parts[1], CultureInfo.InvariantCulture), long.Parse(parts[2], CultureInfo.InvariantCulture));
        return until >= work.Now.Ticks && work.ManagerOf(club)?.Recoveries == recoveries ? club : null;
    }
}
