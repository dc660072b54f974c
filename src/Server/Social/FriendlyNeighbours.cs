using Quendrix.Model.Account;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>
/// The computer's clubs answer a manager who wants to be friends, when they next come, and now and then one asks by itself.
/// </summary>
internal sealed class FriendlyNeighbours(Work work)
{
    /// <summary>Between two looks nothing that matters can happen.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(5);

    /// <summary>A manager who reads a request needs a moment.</summary>
    private static readonly TimeSpan Thinking = TimeSpan.FromMinutes(2);

    /// <summary>How often one of them asks on a day; more wouldn't be answered after a long absence.</summary>
    private const double AskingPerDay = 0.7;
    private const int MostDays = 10, MostRequests = 4;

    /// <summary>Among so many there is nearly always somebody who looks after his club just then.</summary>
    private const int Passers = 30;
    private const double LeastReadiness = 0.5;

    private readonly Friendships friendships = new(work);

    public void Settle(Guid club)
    {
        var book = work.GetOrAdd<FriendBook>(club);
        if (work.Now - book.Settled < Pause) return;
        var since = book.Settled;
        book.Settled = work.Now;
        foreach (var (asked, time) in book.Asked.ToList()) Answer(club, asked, time);
        if (since == default) return;
        if (book.Heard.Count == 0) Welcome(club, book);
        Ask(club, book, since);
        Referrals.FindTrainees(work, club, since);
    }

    /// <summary>Silently, if he doesn't want to.</summary>
    private void Answer(Guid club, Guid asked, DateTime time)
    {
        if (Neighbours.Find(work, asked) is not { } neighbour || neighbour.GetLastVisit(work.Now) < time + Thinking) return;
        var isWilling = neighbour.NewRandom($"answer {club} {time:s}").NextDouble() < LeastReadiness + (1 - LeastReadiness) * neighbour.Trait("kindness");
        if (isWilling && !friendships.IsFull(club) && !friendships.IsFull(asked)) friendships.Join(club, asked);
        else friendships.Withdraw(club, asked);
    }

    /// <summary>
    /// The first to ask, soon after a newcomer has come, are one who plays in his league and one who is there to talk to.
    /// </summary>
    private void Welcome(Guid club, FriendBook book)
    {
        if (work.Look<ClubData>(club).LeagueID is var league && league == Guid.Empty) return;
        if (work.Look<League>(league).Bots is { Count: > 0 } opponents) Ask(FindVisitor(opponents, work.Now), club, book);
        Ask(FindPasser(Fate.Of(club, "welcome"), work.Now), club, book);
    }

    private void Ask(Guid club, FriendBook book, DateTime since)
    {
        for (var day = Later(since.Date, work.Now.Date.AddDays(-MostDays)); day <= work.Now.Date; day = day.AddDays(1))
        {
            var random = Fate.Of(club, $"asked {day:yyyyMMdd}");
            if (random.NextDouble() >= AskingPerDay) continue;
            var time = day.AddHours(random.Between(7.0, 23.0));
            if (time > since && time <= work.Now) Ask(FindPasser(random, time), club, book);
        }
    }

    /// <summary>Anybody who was there at that time. Whoever asks can't have been away for hours.</summary>
    private Guid FindPasser(Random random, DateTime time)
    {
        var careers = Neighbours.GetCareers(work);
        return FindVisitor(Enumerable.Range(0, Passers).Select(_ => random.Pick(careers).Club), time);
    }

    private Guid FindVisitor(IEnumerable<Guid> clubs, DateTime time) =>
        clubs.MaxBy(club => Neighbours.Find(work, club)?.GetLastVisit(time));

    private void Ask(Guid neighbour, Guid club, FriendBook book)
    {
        var (known, isAsked) = (work.Look<ClubData>(club), book.Asked.ContainsKey(neighbour));
        if (isAsked || known.FriendList.Contains(neighbour) || known.PendingFriendList.Count >= MostRequests || !book.Heard.Add(neighbour))
            return;
        friendships.Ask(neighbour, club);
    }

    private static DateTime Later(DateTime one, DateTime other) => one > other ? one : other;
}
