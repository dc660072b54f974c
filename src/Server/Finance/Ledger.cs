using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Finance;

/// <summary>A club's book of cash: what came in and went out each day, by category. All of it together is what the club has.</summary>
[Kind("Ledger")]
public sealed class Ledger
{
    /// <summary>A season and some days. Older pages are added up.</summary>
    private const int Pages = 30;

    /// <summary>The oldest first.</summary>
    public List<LedgerPage> Days { get; set; } = [];

    /// <summary>What a club had before it kept a book stands there as its start.</summary>
    internal static Ledger Open(Work work, ManagerAccount account)
    {
        if (work.TryGet<Ledger>(account.ClubId, out var ledger)) return ledger;
        work.Add(account.ClubId, ledger = new Ledger());
        ledger.Open(work.Now).Add(Income.Start, account.User.money);
        return ledger;
    }

    internal void Book(DateTime time, Income category, decimal cash) => Open(time).Add(category, cash);

    internal void Book(DateTime time, Expense category, decimal cash) => Open(time).Add(category, cash);

    /// <summary>All days from this one on, as one page.</summary>
    public LedgerPage Since(DateTime day)
    {
        var sum = new LedgerPage { Day = day.Date };
        foreach (var page in Days.Where(page => page.Day >= day.Date)) sum.Add(page);
        return sum;
    }

    private LedgerPage Open(DateTime time)
    {
        var day = time.Date;
        if (Days.Find(page => page.Day == day) is { } known) return known;
        if (Days.Count >= Pages)
        {
            Days[1].Add(Days[0]);
            Days.RemoveAt(0);
        }
        var next = Days.FindIndex(page => page.Day > day);
        var opened = new LedgerPage { Day = day };
        Days.Insert(next < 0 ? Days.Count : next, opened);
        return opened;
    }
}
