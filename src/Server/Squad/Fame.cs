using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;

namespace Quendrix.Server.Squad;

/// <summary>What a manager has done for his club's name. It comes on top of his players' fame, and never fades.</summary>
internal static class Fame
{
    public static void Add(Work work, Guid clubId, int fame)
    {
        var (club, squad) = (work.Get<ClubData>(clubId), work.Get<SquadData>(clubId));
        squad.ManagerFame += fame;
        if (squad.ClubFame <= club.LastUnlockedFame) return;
        var before = club.LastUnlockedFame;
        club.LastUnlockedFame = squad.ClubFame;
        work.Tell(new FameGrown(clubId, before, club.LastUnlockedFame));
    }
}
