using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>Whoever has watched a video learns when the next one comes.</summary>
internal sealed class VideosInReplies : ICompletesReplies
{
    public int Order => 20;

    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager) =>
        work.Told.Any(static news => news is VideoWatched) ? reply with { UserData = manager.User } : reply;
}
