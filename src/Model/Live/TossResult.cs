using Quendrix.Model.Account;
using Quendrix.Model.Reports;

namespace Quendrix.Model.Live;

/// <summary>Who won the toss, and whether he chose to bat first.</summary>
public sealed record TossResult(ClubData Winner, ClubData Loser, bool Bats)
{
    public static TossResult Of(MatchReportData report)
    {
        var (home, away) = (report.homeTeam.Club, report.awayTeam.Club);
        var (winner, loser) = report.clubWinCoinToss == away.ID ? (away, home) : (home, away);
        return new TossResult(winner, loser, report.clubWinChoseBatFirst);
    }
}
