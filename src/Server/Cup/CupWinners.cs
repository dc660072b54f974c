using Quendrix.Model.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Cup;

/// <summary>Clubs that came for a cup, have won it today, and are gone again. Rankings of the day know them still.</summary>
[Kind("CupWinners", CanBeLost = true)]
public sealed class CupWinners
{
    public DateTime Day { get; set; }
    public List<ClubData> Clubs { get; set; } = [];

    internal static IReadOnlyList<ClubData> Of(Work work) =>
        work.TryLook<CupWinners>(Guid.Empty, out var winners) && winners.Day == work.Now.Date ? winners.Clubs : [];

    internal static void Add(Work work, ClubData winner)
    {
        var winners = work.GetOrAdd<CupWinners>(Guid.Empty);
        if (winners.Day != work.Now.Date) (winners.Day, winners.Clubs) = (work.Now.Date, []);
        winners.Clubs.Add(winner);
    }
}
