using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>How many matches of this season clubs have won since their last defeat.</summary>
internal static class WinningRuns
{
    /// <summary>Of all clubs of a manager's league.</summary>
    public static Dictionary<Guid, int> In(Work work, Guid league)
    {
        var newest = work.Look<Schedule>(league).Matches.Where(static match => match.Score is not null).OrderByDescending(static match => match.Time).ToList();
        return work.Look<League>(league).Clubs.ToDictionary(static club => club, club => newest.Where(match => match.IsOf(club))
            .TakeWhile(match => match.IsWonBy(club)).Count());
    }
}
