using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>
/// What a manager of the computer's has come to by a date. He goes on though nobody looks, the faster the more diligent and able he is,
/// and never loses what he has reached.
/// </summary>
internal sealed class Career(Neighbour neighbour, DateTime now)
{
    private const double DaysForLevelTwo = 4;
    private const int FormLength = 5;
    private const int FirstFame = 100;
    private const int DaysBetweenCups = 20;
    private const int MatchesInCup = 5;

    /// <summary>A manager who wins so many cup matches has finished one of the cups first.</summary>
    private const int WinsForCup = 10;

    /// <summary>Of any manager, whoever runs the club.</summary>
    public static int LevelOf(Work work, ClubData club) =>
        Neighbours.Find(work, club.ID) is { } neighbour ? new Career(neighbour, work.Now).ManagerLevel : club.ManagerLevel;

    private readonly double days = Math.Max(0, (now - neighbour.Founded).TotalDays);

    public Guid Club => neighbour.Club;

    public DateTime Founded => neighbour.Founded;

    /// <summary>The first levels come within days, later ones take months.</summary>
    public int ManagerLevel => 1 + (int)Math.Sqrt(days * Diligence / DaysForLevelTwo);

    /// <summary>In thousands. He earns and spends, so it is another amount each day.</summary>
    public decimal GetCash(int clubLevel) =>
        (decimal)Math.Round(neighbour.NewRandom($"cash {now:yyyyMMdd}").Between(200, 4000) * (1 + 0.3 * clubLevel));

    /// <summary>In the league that he plays in where nobody looks.</summary>
    public int Place => PlaceIn(Season);

    /// <summary>As the table said, if there was one. Else one that has left him at his level.</summary>
    public int GetLastPlace(int clubLevel)
    {
        if (now < neighbour.LastSeasonEnd.AddDays(League.Days)) return neighbour.LastPlace;
        var place = PlaceIn(Season - 1);
        return LeagueLadder.GetNextLevel(clubLevel, place, League.Size, Balance.Leagues.HighestLevel) == clubLevel
            ? place : Math.Clamp(place, LeagueLadder.Movers + 1, League.Size - LeagueLadder.Movers);
    }

    /// <summary>One match a day, the newest last.</summary>
    public List<MatchResult> Form =>
        [.. Enumerable.Range(1 - FormLength, FormLength).Select(day => Wins(now.Date.AddDays(day)) ? MatchResult.WinNormal : MatchResult.Lose)];

    /// <summary>Of his club: for coming every day, and for winning.</summary>
    public long Fame =>
        FirstFame + (long)(days * Diligence * (Balance.Squads.Fame.FameAddForManagerLogin + Balance.Squads.Fame.FameAddForClubWin * Ability));

    /// <summary>Seasons that he finished first.</summary>
    public int Titles => (int)(days / League.Days * Ability * Ability / 2);

    /// <summary>Matches won since the last defeat.</summary>
    public int WinningRun
    {
        get
        {
            var run = 0;
            while (run < days && Wins(now.Date.AddDays(-run))) run++;
            return run;
        }
    }

    /// <summary>Cup matches.</summary>
    public int CupsPlayed => (int)(days * CupsPerDay);

    public int CupsWon => (int)(days * CupsPerDay * Ability);

    /// <summary>Cups that he took part in.</summary>
    public int Cups => (int)(CupDays * DaysBetweenCups * CupsPerDay / MatchesInCup);

    /// <summary>Cups that he finished first.</summary>
    public int CupTitles => (int)(CupDays * DaysBetweenCups * CupsPerDay * Ability / WinsForCup);

    /// <summary>As the day began.</summary>
    public Career AtMidnight => new(neighbour, now.Date);

    /// <summary>His matches come from time to time, and then all in one day.</summary>
    private double CupDays
    {
        get
        {
            var passed = Math.Max(0, days / DaysBetweenCups - neighbour.Trait("cup day"));
            var whole = Math.Floor(passed);
            return whole + Math.Min(1, (passed - whole) * DaysBetweenCups);
        }
    }

    private double CupsPerDay => 4 * Diligence * neighbour.Trait("cups");

    private double Diligence => 0.3 + 0.7 * neighbour.Trait("diligence");

    private double Ability => field > 0 ? field : field = 0.3 + 0.4 * neighbour.Trait("ability");

    private int Season => (int)(now.Date - DateTime.UnixEpoch).TotalDays / League.Days;

    private bool Wins(DateTime day) => neighbour.Trait($"match {day:yyyyMMdd}") < Ability;

    /// <summary>By chance, but near the place that his ability deserves.</summary>
    private int PlaceIn(int season) =>
        (int)Math.Clamp(Math.Round(League.Size * (1 - Ability) + 2 * neighbour.NewRandom($"season {season}").NextNormal()), 1, League.Size);
}
