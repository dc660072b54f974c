using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Club;

/// <summary>Whoever has won something or got a gift sees it at once.</summary>
internal sealed class CabinetInReplies : ICompletesReplies
{
    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager) =>
        work.Told.OfType<CabinetFilled>().Any(filled => filled.Club == manager.ClubId)
            ? reply with { ClubData = work.Look<ClubData>(manager.ClubId) }
            : reply;
}
