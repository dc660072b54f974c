using Newtonsoft.Json;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Live;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>Four alliances play for the cups of a week.</summary>
[Kind("AllianceLeague")]
public sealed class AllianceLeague
{
    public Guid ID { get; set; }
    public DateTime Monday { get; set; }

    /// <summary>With the clubs that were chosen when it was drawn, and the names that all of them had when somebody last looked.</summary>
    public Dictionary<Guid, AllianceInfoModel> Alliances { get; set; } = [];

    /// <summary>Both semi-finals; the final before the match for the third place.</summary>
    public List<AllianceLeagueMatchDataModel> Semifinals { get; set; } = [];
    public List<AllianceLeagueMatchDataModel> Finals { get; set; } = [];

    /// <summary>Of all matches that have begun: nobody learns them before the end.</summary>
    public Dictionary<Guid, MatchRecordDetail> Results { get; set; } = [];

    /// <summary>What each player has scored so far.</summary>
    public Dictionary<Guid, int> Runs { get; set; } = [];
    public Dictionary<Guid, int> Wickets { get; set; } = [];

    /// <summary>The alliances from the first to the last, once it is over.</summary>
    public List<Guid> Places { get; set; } = [];

    [JsonIgnore]
    public IEnumerable<AllianceLeagueMatchDataModel> TeamMatches => Semifinals.Concat(Finals);

    /// <summary>To show it or to go on with it. Null when it has been forgotten.</summary>
    public static AllianceLeague? Open(Work work, Guid id)
    {
        if (!work.TryGet<AllianceLeague>(id, out var league)) return null;
        league.UpdateNames(work);
        return league;
    }

    public AllianceLeagueMatchDataModel? Find(Guid match) =>
        TeamMatches.FirstOrDefault(teams => teams.Matches.Exists(club => club.ID == match));

    /// <summary>What one may know at a time.</summary>
    public AllianceLeagueTableData ShowAt(DateTime time)
    {
        var isFinal = Finals.Count > 0;
        var pairings = new Dictionary<string, List<AllianceTeamMatchModel>> { [AllianceLeagueRounds.Semifinal] = Pair(Semifinals) };
        if (isFinal) pairings[AllianceLeagueRounds.Final] = Pair(Finals);
        return new AllianceLeagueTableData
        {
            Round = isFinal ? AllianceLeagueRounds.Final : AllianceLeagueRounds.Semifinal,
            TeamMatch = (isFinal ? Finals : Semifinals).ConvertAll(teams => Show(teams, time)),
            CompletedMatch = Results.Where(result => IsKnown(result.Key, result.Value.TimeStamp, time)).ToDictionary(),
            AllainceMatches = pairings,
        };
    }

    public AllianceLeagueMatchDataModel Show(AllianceLeagueMatchDataModel teams, DateTime time) => new()
    {
        HomeAlliance = teams.HomeAlliance,
        AwayAlliance = teams.AwayAlliance,
        Matches = teams.Matches.ConvertAll(match => new MatchModel
        {
            ID = match.ID, HomeClub = match.HomeClub, AwayClub = match.AwayClub, SeasonDay = match.SeasonDay, Time = match.Time,
            MatchDone = IsKnown(match.ID, match.Time, time),
        }),
    };

    public static bool IsOver(DateTime start, DateTime time) => start + Balance.AllianceRules.MatchLength <= time;

    /// <summary>Of a match that isn't played nobody waits for the end.</summary>
    private bool IsKnown(Guid match, DateTime start, DateTime time) => IsOver(start, time) || Results.GetValueOrDefault(match)?.FirstBatsTeam == Guid.Empty;

    /// <summary>Alliances and clubs may have got new names and badges. Those that are gone keep their last ones.</summary>
    private void UpdateNames(Work work)
    {
        foreach (var known in Alliances.Values)
        {
            if (work.TryLook<AllianceData>(known.AllianceID, out var alliance)) (known.Name, known.Avatar) = (alliance.Name, alliance.Avatar);
            foreach (var team in known.TeamInfo.Values)
                if (work.TryLook<ClubData>(team.ClubID, out var club)) (team.Name, team.Emblem) = (club.Name, club.GetActiveEmblemData() ?? new());
        }
    }

    private static List<AllianceTeamMatchModel> Pair(List<AllianceLeagueMatchDataModel> matches) =>
        matches.ConvertAll(static match => match.Pairing);
}
