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
        club.LastUnlockedFame = Math.Max(club.LastUnlockedFame, squad.ClubFame);
    }
}
