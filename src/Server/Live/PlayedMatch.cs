using Newtonsoft.Json;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Ground;
using Quendrix.Model.Reports;
using Quendrix.Server.Data;
using Quendrix.Server.Live.Engine;

namespace Quendrix.Server.Live;

/// <summary>A match with all that happened in it. It is told while it is live, and kept until the season is over.</summary>
[Kind("PlayedMatch", CanBeLost = true)]
public sealed class PlayedMatch
{
    public Guid ID { get; set; }
    public CompetitiveType Type { get; set; }

    /// <summary>The league, for example.</summary>
    public Guid Competition { get; set; }

    /// <summary>Of the season, from 1.</summary>
    public int Day { get; set; }
    public DateTime Time { get; set; }

    /// <summary>The sides as they were when the squads locked.</summary>
    public TeamData Home { get; set; } = new();
    public TeamData Away { get; set; } = new();
    public MatchLog Log { get; set; } = null!;
    public Guid ManOfMatch { get; set; }

    /// <summary>By club, for those of the two that managers run.</summary>
    public Dictionary<Guid, MatchIncome> Incomes { get; set; } = [];

    /// <summary>How far the match brings these clubs' managers on the way to their next achievements.</summary>
    public Dictionary<Guid, List<ReportAchievement>> Achievements { get; set; } = [];

    /// <summary>As schedules have it.</summary>
    [JsonIgnore]
    public MatchData Data => new()
    {
        ID = ID, LeagueType = Type, SeasonDay = Day, Time = Time,
        HomeClub = Home.Club.GetClubInfoData(), AwayClub = Away.Club.GetClubInfoData(),
    };

    [JsonIgnore]
    public TeamData Winner => Log.IsHomeWon ? Home : Away;

    [JsonIgnore]
    public TeamData Loser => Log.IsHomeWon ? Away : Home;

    /// <summary>A match for alliances that has begun. Everybody may watch these.</summary>
    internal static PlayedMatch? FindOfAlliances(Work work, Guid id) =>
        work.TryGet<PlayedMatch>(id, out var match) && match.Type == CompetitiveType.AllianceLeague ? match : null;

    /// <summary>Plays a match. Equal sides play it alike each time.</summary>
    /// <param name="risk">Of injuries; 1 is as usual.</param>
    internal static MatchLog Simulate(Guid id, TeamData home, TeamData away, double risk = 1)
    {
        var field = Balance.Ground.Config.FieldFacility[home.Club.Ground[FacilityType.Field]];
        return MatchEngine.Play(
            new MatchSide(home.Squad, home.TrainBonus, risk * (1 - field.HomeInjuryChanceReduction / 100)),
            new MatchSide(away.Squad, away.TrainBonus, risk * (1 - field.AwayInjuryChanceReduction / 100)), BitConverter.ToInt32(id.ToByteArray()));
    }

    /// <summary>
    /// Plays the match and gives everybody his mark. Only league matches hurt: cups can be played again and again, and other
    /// clubs' players are guests.
    /// </summary>
    internal void Play()
    {
        Log = Simulate(ID, Home, Away, risk: Type == CompetitiveType.League ? 1 : 0);
        var figures = PlayerFigures.Count(Log);
        Finish(Home, Log.Home, figures);
        Finish(Away, Log.Away, figures);
        ManOfMatch = FindBest(Log, figures);
    }

    /// <summary>Of two with the same rating, the one whose side has won.</summary>
    internal static Guid FindBest(MatchLog log, Dictionary<Guid, PlayerFigures> figures)
    {
        var (winner, loser) = log.IsHomeWon ? (log.Home, log.Away) : (log.Away, log.Home);
        return winner.Players.Concat(loser.Players).MaxBy(player => Ratings.Rate(figures[player]));
    }

    /// <summary>The orders now have the substitutes who came. Skills have done their part, and are nobody else's business.</summary>
    private static void Finish(TeamData side, SideLog log, Dictionary<Guid, PlayerFigures> figures)
    {
        side.MatchRating = log.Players.ToDictionary(static player => player, player => Ratings.Rate(figures[player]));
        (side.Squad.Batters, side.Squad.Bolwers) = (log.GetBatters(), log.GetBowlers());
        foreach (var player in side.Squad.Players) player.Attributes.Clear();
    }
}
