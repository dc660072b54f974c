using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Social;
using Quendrix.Server.Account;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>What clubs are ranked by: those of the computer's by their careers, those of managers by what is kept of them.</summary>
internal sealed record Ranking(Func<Career, long> ScoreOfNeighbour, Func<Guid, long> ScoreOfManager)
{
    /// <summary>Clubs that are in no league. Each of them scores one.</summary>
    public IReadOnlyList<ClubData> Guests { get; init; } = [];

    public static readonly IReadOnlyDictionary<LeaderBoradType, Func<Work, Ranking>> OfLeagues = new Dictionary<LeaderBoradType, Func<Work, Ranking>>
    {
        [LeaderBoradType.LeagueWon] = static work => new(static career => career.Titles, club => work.LookOrNew<Honours>(club).Titles),
        [LeaderBoradType.LeagueConsecutiveWon] = static work =>
        {
            var runs = CountWinningRuns(work);
            return new(career => runs.TryGetValue(career.Club, out var run) ? run : career.WinningRun, club => runs.GetValueOrDefault(club));
        },
    };

    public static readonly IReadOnlyDictionary<LeaderBoradType, Func<Work, Ranking>> OfCups = new Dictionary<LeaderBoradType, Func<Work, Ranking>>
    {
        [LeaderBoradType.CupPlayed] = ByCups(static career => career.Cups, static cups => cups.Cups),
        [LeaderBoradType.CupWon] = static work => new(static career => career.CupTitles, club => CountCups(work.Look<ClubData>(club))),
        [LeaderBoradType.CupPlayedToday] = ByCupsToday(static career => career.Cups, static cups => cups.CupsThen),
        [LeaderBoradType.CupWonToday] = work => ByCupsToday(static career => career.CupTitles, static cups => cups.TitlesThen)(work) with
        {
            Guests = CupWinners.Of(work),
        },
    };

    private static int CountCups(ClubData club) => club.Trophies.Find(static trophy => trophy is { Kind: TrophyKind.Cup, Place: 1 })?.Count ?? 0;

    private static Func<Work, Ranking> ByCups(Func<Career, long> ofNeighbour, Func<CupTally, long> ofManager) =>
        work => new(ofNeighbour, club => ofManager(work.LookOrNew<CupTally>(club)));

    private static Func<Work, Ranking> ByCupsToday(Func<Career, long> ofNeighbour, Func<CupTally, long> ofManager) =>
        work => ByCups(career => ofNeighbour(career) - ofNeighbour(career.AtMidnight), cups => cups.Day == work.Now.Date ? ofManager(cups) : 0)(work);

    private static Dictionary<Guid, int> CountWinningRuns(Work work) => work.All<ManagerAccount>()
        .Select(manager => work.Look<ClubData>(manager.ClubId).LeagueID)
        .Where(static league => league != Guid.Empty).Distinct().SelectMany(league => WinningRuns.In(work, league)).ToDictionary();
}
