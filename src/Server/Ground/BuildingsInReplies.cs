using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Ground;

/// <summary>Whatever a manager asks for, he learns that a building is finished.</summary>
internal sealed class BuildingsInReplies : ICompletesReplies
{
    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager) =>
        work.Told.OfType<BuildingRaised>().Any(raised => raised.Club == manager.ClubId)
            ? reply with { ClubData = reply.ClubData ?? work.Look<ClubData>(manager.ClubId) }
            : reply;
}
