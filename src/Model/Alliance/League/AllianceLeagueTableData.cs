using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;

namespace Quendrix.Model.Alliance.League;

/// <summary>The round that the league is in, and how it got there.</summary>
public sealed class AllianceLeagueTableData
{
    private const int Wickets = 10;

    /// <summary>One of <see cref="AllianceLeagueRounds"/>.</summary>
    public string Round { get; set; } = "";

    /// <summary>Of this round.</summary>
    public List<AllianceLeagueMatchDataModel> TeamMatch { get; set; } = [];

    /// <summary>Matches that are over, by their id.</summary>
    public Dictionary<Guid, MatchRecordDetail> CompletedMatch { get; set; } = [];

    /// <summary>Who meets whom, by round: both semi-finals; the final, and then the match for the third place.</summary>
    public Dictionary<string, List<AllianceTeamMatchModel>> AllainceMatches { get; set; } = [];

    public bool IsAllianceMatchAvailable() => AllainceMatches.GetValueOrDefault(AllianceLeagueRounds.Semifinal) is { Count: > 0 };

    /// <summary>Runs an over made, less those allowed. Not a number for a club that hasn't played.</summary>
    /// <param name="until">The last day that counts; null: all do.</param>
    public float GetNRRByClub(Guid club, DateTime? until = null)
    {
        float made = 0, allowed = 0, faced = 0, bowled = 0;
        foreach (var match in CompletedMatch.Values.Where(match => IsPlayed(match) && !(match.TimeStamp.Date > until)))
        {
            var (home, away) = (CountOvers(match.HomePlayTime, match.HomeWicketLost), CountOvers(match.AwayPlayTime, match.AwayWicketLost));
            if (match.HomeClubID == club)
                (made, allowed, faced, bowled) = (made + match.HomeScore, allowed + match.AwayScore, faced + home, bowled + away);
            else if (match.AwayClubID == club)
                (made, allowed, faced, bowled) = (made + match.AwayScore, allowed + match.HomeScore, faced + away, bowled + home);
        }
        return made / faced - allowed / bowled;
    }

    /// <summary>Of its clubs together; those that haven't played don't count.</summary>
    /// <param name="until">The last day that counts; null: all do.</param>
    public float GetRate(AllianceInfoModel? alliance, DateTime? until = null) =>
        alliance?.TeamInfo.Keys.Select(club => GetNRRByClub(club, until)).Where(float.IsFinite).Sum() ?? 0;

    private static bool IsPlayed(MatchRecordDetail match) => match switch
    {
        { HomeResult: MatchResult.WinBye } or { AwayResult: MatchResult.WinBye } => false,
        { HomeResult: MatchResult.Draw, AwayResult: MatchResult.Draw } => false,
        _ => true,
    };

    /// <summary>A side that is all out has used up all twenty.</summary>
    private static int CountOvers(MatchTimeLine end, int wickets) => wickets == Wickets ? 20 : end.Over + end.Ball / 6;
}
