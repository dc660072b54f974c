using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Server.Data;

namespace Quendrix.Server.Cup;

/// <summary>Who has won big rewards today.</summary>
[Kind("CupFeed", CanBeLost = true)]
public sealed class CupFeed
{
    private const int Longest = 100;

    /// <summary>Wins after which the computer's clubs get their first.</summary>
    private const int WinsForBig = 4;

    /// <summary>Those of managers, and those of clubs that came for cups which are over.</summary>
    public List<CupFeedEntry> Entries { get; set; } = [];

    /// <summary>The newest first, with those of the clubs in these cups. Where there are many, a reader finds his own still.</summary>
    internal static List<CupFeedEntry> Read(Work work, Guid reader, List<TimedCup> cups) =>
    [
        .. work.GetOrAdd<CupFeed>(Guid.Empty).Entries.Concat(cups.SelectMany(cup => FindWins(cup, work.Now)))
            .Where(entry => entry.DateTime >= work.Now.Date).OrderByDescending(static entry => entry.DateTime)
            .Where((entry, i) => i < Longest || entry.ClubID == reader),
    ];

    internal static void Tell(Work work, ClubData club, DailyCupReward reward, int times) =>
        Keep(work, [Describe(club, reward, work.Now, club.CupDailyWin, times)]);

    /// <summary>The cup will soon be forgotten, but not who has won much in it.</summary>
    internal static void Keep(Work work, TimedCup cup) => Keep(work, FindWins(cup, cup.End));

    private static void Keep(Work work, IEnumerable<CupFeedEntry> news)
    {
        var entries = work.GetOrAdd<CupFeed>(Guid.Empty).Entries;
        entries.AddRange(news);
        entries.RemoveAll(entry => entry.DateTime < work.Now.Date);
    }

    private static IEnumerable<CupFeedEntry> FindWins(TimedCup cup, DateTime now) => cup.Clubs.Select(club => FindWin(club, now)).OfType<CupFeedEntry>();

    private static CupFeedEntry? FindWin(CupClub club, DateTime now)
    {
        if (club.Guest == null) return null;
        var win = club.Games.Where(game => game.IsWon && game.Time <= now).Skip(WinsForBig - 1).FirstOrDefault();
        var reward = Array.Find(Balance.Cups.DailyRewards, static reward => reward.RewardType == CupRewardType.BigDailyReward)!;
        return win == default ? null : Describe(club.Guest, reward, win.Time, WinsForBig, times: 1 + win.Runs % 2);
    }

    private static CupFeedEntry Describe(ClubData club, DailyCupReward reward, DateTime time, int wins, int times) => new()
    {
        DateTime = time, ClubID = club.ID, ClubName = club.Name, ClubEmblem = club.GetActiveEmblemData(),
        DailyWinCount = wins, DailyCupReward = reward, Multiply = times,
    };
}
