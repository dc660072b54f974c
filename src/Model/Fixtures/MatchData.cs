using System.Runtime.Serialization;
using Newtonsoft.Json;
using Quendrix.Model.Account;

namespace Quendrix.Model.Fixtures;

/// <summary>A match, scheduled or played.</summary>
public struct MatchData
{
    private const int Balls = 120;

    public CompetitiveType LeagueType;

    [JsonProperty("MatchID")]
    public Guid ID;
    public ClubInfoData HomeClub;
    public ClubInfoData AwayClub;

    /// <summary>The club that bats first; empty means the home side.</summary>
    public Guid FirstBatsTeam;

    /// <summary>The result is in.</summary>
    public bool MatchDone;
    public int SeasonDay;

    /// <summary>The start, in UTC.</summary>
    public DateTime Time;
    public int HomeScore;
    public int AwayScore;
    public int HomeWicketLost;
    public int AwayWicketLost;

    /// <summary>How far the home side's innings went.</summary>
    public MatchTimeLine HomePlayTime;

    /// <summary>How far the away side's innings went.</summary>
    public MatchTimeLine AwayPlayTime;

    [OptionalField]
    public Walkover Walkover;

    /// <summary>Takes the start in any time zone. It travels under this second name too.</summary>
    [JsonProperty("UTCTime")]
    public DateTime SetTime
    {
        private readonly get => Time;
        set => Time = value.ToUniversalTime();
    }

    [JsonIgnore]
    public readonly bool HomeBatFirst => FirstBatsTeam == Guid.Empty || FirstBatsTeam == HomeClub.ID;

    [JsonIgnore]
    public readonly bool IsPlayed => Walkover == Walkover.None;

    [JsonIgnore]
    public readonly bool IsHomeWon => IsPlayed ? HomeScore > AwayScore : Walkover == Walkover.Home;

    /// <summary>The away side when the scores are level.</summary>
    [JsonIgnore]
    public readonly ClubInfoData WinningTeam => IsHomeWon ? HomeClub : AwayClub;

    /// <summary>In runs.</summary>
    [JsonIgnore]
    public readonly int WonBy => Math.Abs(HomeScore - AwayScore);

    [JsonIgnore]
    public readonly int WonByWickets => 10 - (IsHomeWon ? HomeWicketLost : AwayWicketLost);

    /// <summary>So wins the side that bats first; the other wins by wickets.</summary>
    [JsonIgnore]
    public readonly bool IsWonByRuns => HomeBatFirst == IsHomeWon;

    /// <summary>What the side that batted second had left of its overs.</summary>
    [JsonIgnore]
    public readonly int BallsLeft => Math.Max(0, Balls - (HomeBatFirst ? AwayPlayTime : HomePlayTime).BallsBowled);

    public readonly bool IsOf(Guid club) => HomeClub.ID == club || AwayClub.ID == club;

    public readonly ClubInfoData OpponentOf(Guid club) => club == HomeClub.ID ? AwayClub : HomeClub;
}
