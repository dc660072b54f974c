using Quendrix.Model.Account;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Social;

/// <summary>Who stood where in a ranking when somebody first looked on a day, or in a week, and the time before.</summary>
[Kind("RankingDay", CanBeLost = true)]
public sealed class RankingDay
{
    /// <summary>Beside these only managers and their friends are remembered. Nobody looks at the others.</summary>
    private const int Remembered = 1000;

    public DateTime Day { get; set; }
    public Dictionary<Guid, int> Places { get; set; } = [];
    public Dictionary<Guid, int> Before { get; set; } = [];

    /// <param name="order">The clubs as they stand now; asked when a new day has begun.</param>
    internal static RankingDay Settle(Work work, Guid ranking, DateTime day, Func<IEnumerable<Guid>> order)
    {
        if (work.TryLook<RankingDay>(ranking, out var known) && known.Day == day) return known;
        var next = work.GetOrAdd<RankingDay>(ranking);
        var people = work.All<ManagerAccount>().SelectMany(manager => work.Look<ClubData>(manager.ClubId).FriendList.Append(manager.ClubId)).ToHashSet();
        (next.Day, next.Before) = (day, next.Places);
        next.Places = order().Index().Where(club => club.Index < Remembered || people.Contains(club.Item))
            .ToDictionary(static club => club.Item, static club => club.Index + 1);
        return next;
    }
}
