using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Server.Data;

namespace Quendrix.Server.Cup;

/// <summary>Who has won big rewards lately.</summary>
[Kind("CupFeed", CanBeLost = true)]
public sealed class CupFeed
{
    private const int Longest = 20;

    /// <summary>Wins after which the computer's clubs get their first.</summary>
    private const int WinsForBig = 4;

    /// <summary>Those of managers.</summary>
    public List<CupFeedEntry> Entries { get; set; } = [];

    /// <summary>The newest first, with those of the clubs in these cups.</summary>
    internal static List<CupFeedEntry> Read(Work work, List<TimedCup> cups) =>
    [
        .. work.GetOrAdd<CupFeed>(Guid.Empty).Entries
            .Concat(cups.SelectMany(static cup => cup.Clubs).Select(club => FindWin(club, work.Now)).OfType<CupFeedEntry>())
            .OrderByDescending(static entry => entry.DateTime).Take(Longest),
    ];

    internal static void Tell(Work work, ClubData club, DailyCupReward reward, int times)
    {
        var entries = work.GetOrAdd<CupFeed>(Guid.Empty).Entries;
        entries.Add(Describe(club, reward, work.Now, club.CupDailyWin, times));
        if (entries.Count > Longest) entries.RemoveAt(0);
    }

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
