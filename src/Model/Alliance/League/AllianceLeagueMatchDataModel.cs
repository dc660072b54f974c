using Newtonsoft.Json;

namespace Quendrix.Model.Alliance.League;

/// <summary>Alliance against alliance: so many matches of their clubs.</summary>
public sealed class AllianceLeagueMatchDataModel
{
    public Guid HomeAlliance { get; set; }
    public Guid AwayAlliance { get; set; }
    public List<MatchModel> Matches { get; set; } = [];

    /// <summary>The zero date without matches.</summary>
    [JsonIgnore]
    public DateTime FirstMatchTime => Matches.Select(static match => match.Time).DefaultIfEmpty().Min();

    /// <summary>The zero date without matches.</summary>
    [JsonIgnore]
    public DateTime LastMatchTime => Matches.Select(static match => match.Time).DefaultIfEmpty().Max();

    [JsonIgnore]
    public AllianceTeamMatchModel Pairing => new(HomeAlliance, AwayAlliance);

    /// <param name="length">Of one club's match.</param>
    public MatchState GetState(DateTime now, TimeSpan length)
    {
        var over = Matches.Count(match => match.Time + length < now);
        return over == 0 ? MatchState.UpComing : over == Matches.Count ? MatchState.PassMatch : MatchState.NowPlaying;
    }
}
