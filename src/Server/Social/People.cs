using Quendrix.Model.Account;
using Quendrix.Model.Social;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>What a manager gets to know of others in lists.</summary>
internal static class People
{
    /// <param name="club">Of who looks.</param>
    public static FriendDetail Describe(Work work, ClubData club, Guid other)
    {
        var (found, manager, neighbour) = (work.Look<ClubData>(other), work.ManagerOf(other), Neighbours.Find(work, other));
        return new FriendDetail
        {
            ID = other,
            FBID = manager?.Facebook ?? "",
            ClubName = found.Name,
            ClubEmblem = found.GetActiveEmblemData(),
            ManagerLevel = Career.LevelOf(work, found),
            LeagueLevel = found.ClubLevel,
            ManagerName = found.ManagerName,
            AllianceMate = club.JoinedAlliance && found.JoinedAlliance && club.AllianceID == found.AllianceID,
            LastLoginDate = neighbour?.GetLastVisit(work.Now) ?? manager?.SeenAt ?? default,
        };
    }

    /// <summary>Without clubs that are gone, the most experienced first.</summary>
    public static List<FriendDetail> Describe(Work work, ClubData club, IEnumerable<Guid> others) =>
    [
        .. others.Where(other => work.TryGet<ClubData>(other, out _)).Select(other => Describe(work, club, other))
            .OrderByDescending(static other => other.ManagerLevel).ThenByDescending(static other => other.LeagueLevel),
    ];
}
