using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>Remembers when a manager was last there. His game asks for news every minute, also while he only looks.</summary>
internal sealed class Presence : ICompletesReplies
{
    private static readonly TimeSpan Exactness = TimeSpan.FromSeconds(30);

    public int Order => 10;

    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager)
    {
        if (work.Now - manager.LastSeen >= Exactness) manager.LastSeen = work.Now;
        return reply;
    }
}
