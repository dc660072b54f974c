using Quendrix.Model.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance;

/// <summary>
/// Who leads an alliance whose captain stays away, or is one of the computer's. Managers who come go before the computer's clubs, whatever
/// these have given.
/// </summary>
internal sealed class Succession(Work work, AllianceData alliance)
{
    private readonly AllianceBook book = work.Look<AllianceBook>(alliance.ID);

    /// <summary>Null while the captain stays.</summary>
    public Guid? FindSuccessor()
    {
        if (Neighbours.Includes(work, alliance.Captain)) return FindManagers().Select(ToId).FirstOrDefault();
        if (!IsAway(alliance.Captain)) return null;
        return FindManagers().OrderByDescending(member => alliance.IsViceCaptain(member.ClubID)).Concat(FindNeighbours()).Select(ToId).FirstOrDefault();
    }

    private static Guid? ToId(AllianceMemberData member) => member.ClubID;

    /// <summary>Those who come, and most often first. Nobody is handed an alliance on his first day there.</summary>
    private IEnumerable<AllianceMemberData> FindManagers() => alliance.Member.Values
        .Where(member => !Neighbours.Includes(work, member.ClubID) && !alliance.IsCaptain(member.ClubID))
        .Where(member => !IsAway(member.ClubID) && HasBeenHereForLong(member))
        .OrderByDescending(member => book.Visits.GetValueOrDefault(member.ClubID)?.Count).ThenByDescending(static member => member.FundGiving);

    private IEnumerable<AllianceMemberData> FindNeighbours() => alliance.Member.Values.Where(member => Neighbours.Includes(work, member.ClubID))
        .OrderByDescending(member => alliance.IsViceCaptain(member.ClubID)).ThenByDescending(static member => member.FundGiving);

    private bool IsAway(Guid club) => work.ManagerOf(club) is { } manager && manager.SeenAt + Balance.AllianceRules.CaptainMayBeAway < work.Now;

    private bool HasBeenHereForLong(AllianceMemberData member) =>
        book.Joined.GetValueOrDefault(member.ClubID) + Balance.AllianceRules.CaptainMayBeAway <= work.Now;
}
