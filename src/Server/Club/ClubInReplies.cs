using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Ground;
using Quendrix.Server.Squad;

namespace Quendrix.Server.Club;

/// <summary>
/// Whatever a manager asks for, he learns what his club has got: also when a friend's or an opponent's request has brought it.
/// </summary>
internal sealed class ClubInReplies : ICompletesReplies,
    IHearsOf<BuildingRaised>, IHearsOf<FriendHelped>, IHearsOf<CabinetFilled>, IHearsOf<FameGrown>
{
    public int Order => 40;

    public void Hear(Work work, BuildingRaised happened) => Remember(work, happened.Club);

    public void Hear(Work work, FriendHelped happened) => Remember(work, happened.Friend);

    public void Hear(Work work, CabinetFilled happened) => Remember(work, happened.Club);

    public void Hear(Work work, FameGrown happened) => Remember(work, happened.Club);

    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager)
    {
        if (!manager.HasClubNews) return reply;
        manager.HasClubNews = false;
        return reply with { ClubData = work.Look<ClubData>(manager.ClubId) };
    }

    private static void Remember(Work work, Guid club)
    {
        if (work.ManagerOf(club) is { } manager) manager.HasClubNews = true;
    }
}
