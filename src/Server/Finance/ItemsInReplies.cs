using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Finance;

/// <summary>Whoever has got or spent something learns what he has now.</summary>
internal sealed class ItemsInReplies : ICompletesReplies
{
    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager) =>
        work.Told.OfType<Booked>().Any(booked => booked.Club == manager.ClubId)
            ? reply with { CurrentInAppItem = manager.User.ItemCounts }
            : reply;
}
