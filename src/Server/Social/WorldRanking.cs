using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>All clubs by their fame. On Mondays managers learn which place theirs has in the world.</summary>
internal sealed class WorldRanking(Work work)
{
    private static readonly Guid Id = new("f1a3e000-0000-0000-0000-000000000000");

    /// <summary>The most famous first.</summary>
    public List<(ClubData Club, long Fame)> Rank()
    {
        var neighbours = Neighbours.Of(work).ToDictionary(static neighbour => neighbour.Club);
        return [.. work.All<ClubData>().Select(club => (club, FameOf(club, neighbours.GetValueOrDefault(club.ID)))).OrderByDescending(static entry => entry.Item2).ThenBy(static entry => entry.club.FoundedDate)];
    }

    /// <summary>Where everybody stood when this week began, or when somebody first looked in it.</summary>
    public Dictionary<Guid, int> Settle()
    {
        var monday = work.Now.Date.AddDays(-((int)work.Now.DayOfWeek + 6) % 7);
        if (work.TryLook<RankingDay>(Id, out var known) && known.Day == monday) return known.Places;
        var week = work.GetOrAdd<RankingDay>(Id);
        (week.Day, week.Before) = (monday, week.Places);
        week.Places = Rank().Index().ToDictionary(static entry => entry.Item.Club.ID, static entry => entry.Index + 1);
        return week.Places;
    }

    private long FameOf(ClubData club, Neighbour? neighbour) =>
        neighbour is not null ? new Career(neighbour, club, work.Now).Fame : work.Look<SquadData>(club.ID).ClubFame;
}
