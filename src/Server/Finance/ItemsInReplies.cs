using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Finance;

/// <summary>Whoever has got or spent something learns what he has now, also when it came from somebody else since he last asked.</summary>
internal sealed class ItemsInReplies : ICompletesReplies
{
    public int Order => 50;

    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager)
    {
        if (!manager.HasNewItems) return reply;
        manager.HasNewItems = false;
        return reply with { CurrentInAppItem = manager.User.ItemCounts };
    }
}
