using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>
/// Puts all clubs in an order. Those of the computer's are there by their careers alone: to read thousands of clubs would keep everybody
/// waiting.
/// </summary>
internal sealed class ClubOrder(Work work)
{
    /// <summary>The best first. Of clubs with the same score those of managers come first, then the older ones.</summary>
    public List<(Guid Club, long Score)> By(Ranking ranking)
    {
        var managed = work.All<ManagerAccount>()
            .Select(manager => (Club: manager.ClubId, Score: ranking.ScoreOfManager(manager.ClubId), Since: DateTime.MinValue));
        var others = Neighbours.GetCareers(work).Select(career => (career.Club, Score: ranking.ScoreOfNeighbour(career), Since: career.Founded));
        var guests = ranking.Guests.Select(static guest => (Club: guest.ID, Score: 1L, Since: DateTime.MinValue.AddTicks(1)));
        return
        [
            .. managed.Concat(guests).Concat(others).OrderByDescending(static entry => entry.Score).ThenBy(static entry => entry.Since)
                .Select(static entry => (entry.Club, entry.Score)),
        ];
    }
}
