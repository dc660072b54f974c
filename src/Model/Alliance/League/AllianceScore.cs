using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;

namespace Quendrix.Model.Alliance.League;

/// <summary>How two alliances stand with each other. Table, bracket and prizes all go by it.</summary>
/// <param name="HomeRate">The net run rates of the home alliance's clubs together.</param>
public readonly record struct AllianceScore(int Home, int Away, float HomeRate, float AwayRate)
{
    private const int PointsForWin = 2;
    private const int PointsForDraw = 1;

    /// <summary>More points win, then the better rate; alike in both, the home side.</summary>
    public bool IsHomeWinner => (Home, HomeRate).CompareTo((Away, AwayRate)) >= 0;

    /// <summary>The points that a match brings its home and its away side.</summary>
    public static (int Home, int Away) GetPoints(MatchRecordDetail match) => match switch
    {
        { HomeResult: MatchResult.WinNormal or MatchResult.WinBye } => (PointsForWin, 0),
        { AwayResult: MatchResult.WinNormal or MatchResult.WinBye } => (0, PointsForWin),
        { HomeResult: MatchResult.Draw, AwayResult: MatchResult.Draw } => (PointsForDraw, PointsForDraw),
        _ => (0, 0),
    };

    /// <param name="alliances">With their clubs.</param>
    public static AllianceScore Of(AllianceLeagueMatchDataModel match, AllianceLeagueTableData table, IReadOnlyDictionary<Guid, AllianceInfoModel> alliances)
    {
        var results = match.Matches.Select(club => table.CompletedMatch.GetValueOrDefault(club.ID)).OfType<MatchRecordDetail>().Select(GetPoints).ToList();
        return new AllianceScore(
            results.Sum(static points => points.Home), results.Sum(static points => points.Away),
            table.GetRate(alliances.GetValueOrDefault(match.HomeAlliance)), table.GetRate(alliances.GetValueOrDefault(match.AwayAlliance)));
    }
}
