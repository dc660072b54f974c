using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.Squad;

namespace Quendrix.Server.World;

/// <summary>
/// The computer's clubs. None of them ever goes: those that play in no manager's league live on elsewhere, and may come back. Their
/// squads are made when somebody first asks for them.
/// </summary>
internal static class Neighbours
{
    /// <summary>After so many years nobody is left of a squad.</summary>
    private const int MostYears = 15;

    /// <summary>All of them, to read only. There are always enough to be friends with, to found alliances and to fill rankings.</summary>
    public static List<Neighbour> Of(Work work)
    {
        var known = work.AllAtOnce<Neighbour>();
        if (known.Count >= Balance.Leagues.Neighbours) return known;

        var random = work.NewRandom();
        var maker = new ClubMaker(work, random);
        while (known.Count < Balance.Leagues.Neighbours) known.Add(work.Look<Neighbour>(maker.MakeBot(PickLevel(random)).ID));
        return known;
    }

    /// <summary>What all of them have come to. It takes a tenth of the time that reading each does.</summary>
    public static List<Career> GetCareers(Work work)
    {
        if (!work.TryLook<NeighbourRoll>(Guid.Empty, out var roll))
        {
            roll = new NeighbourRoll();
            roll.Add(Of(work));
            work.Add(Guid.Empty, roll);
        }
        return roll.Read().ConvertAll(neighbour => new Career(neighbour, work.Now));
    }

    public static void Add(Work work, Neighbour neighbour)
    {
        work.Add(neighbour.Club, neighbour);
        if (work.TryGet<NeighbourRoll>(Guid.Empty, out var roll)) roll.Add(neighbour);
    }

    public static bool Includes(Work work, Guid club) => Find(work, club) is not null;

    /// <summary>Null for a manager's club.</summary>
    public static Neighbour? Find(Work work, Guid club) => work.TryGet<Neighbour>(club, out var neighbour) ? neighbour : null;

    /// <summary>So many clubs of a level that play in no league so far. Where there aren't enough, new ones are founded.</summary>
    internal static List<Guid> Gather(Work work, int level, int count, ClubMaker maker)
    {
        // All leagues need them, so none may have to wait for a broken one.
        var clubs = work.Attempt($"The return of clubs to level {level}", () => BringBack(work, level, count, maker), otherwise: []);
        while (clubs.Count < count) clubs.Add(maker.MakeBot(level).ID);
        return clubs;
    }

    /// <summary>The club leaves its league and plays on elsewhere.</summary>
    /// <param name="level">Of the leagues there.</param>
    internal static void Release(Work work, Guid clubId, int level)
    {
        var club = work.Get<ClubData>(clubId);
        (club.LeagueID, club.ClubLevel) = (Guid.Empty, level);
        club.Competitives.Remove(CompetitiveType.League);
        work.Remove<FormerTeams>(clubId);
        GetManager(work, clubId);
    }

    /// <summary>Managers have seen where the club came in.</summary>
    internal static void Remember(Work work, Guid club, int place)
    {
        var neighbour = GetManager(work, club);
        (neighbour.LastPlace, neighbour.LastSeasonEnd) = (place, work.Now.Date);
    }

    /// <summary>The club's next season begins.</summary>
    internal static void Turn(Work work, Guid club)
    {
        var neighbour = GetManager(work, club);
        neighbour.Season = work.Now;
        work.Remove<FormerTeams>(club);
        SquadYear.Turn(work, work.Get<SquadData>(club), work.Look<ClubData>(club), neighbour);
    }

    /// <summary>Lets the years pass that the players of a club without a league have missed.</summary>
    internal static void Age(Work work, Guid club)
    {
        var missed = (work.Now - work.Look<Neighbour>(club).Season).Days / League.Days;
        for (var year = 0; year < Math.Min(missed, MostYears); year++) Turn(work, club);
    }

    private static List<Guid> BringBack(Work work, int level, int most, ClubMaker maker)
    {
        var free = work.All<Neighbour>().Select(neighbour => work.Look<ClubData>(neighbour.Club))
            .Where(club => IsFree(club, level) && maker.TakenNicknames.Add(ClubMaker.NicknameOf(club)))
            .Take(most).Select(static club => club.ID).ToList();
        foreach (var club in free) Age(work, club);
        return free;
    }

    /// <summary>Worlds of old had clubs without managers: these get one now.</summary>
    private static Neighbour GetManager(Work work, Guid club)
    {
        if (!Includes(work, club))
            Add(work, new Neighbour { Club = club, Season = work.Now, Founded = work.Look<ClubData>(club).FoundedDate });
        return work.Get<Neighbour>(club);
    }

    private static bool IsFree(ClubData club, int level) => club.LeagueID == Guid.Empty && club.ClubLevel == level;

    /// <summary>The higher, the fewer.</summary>
    private static int PickLevel(Random random) => 1 + (int)(Balance.Leagues.HighestLevel * Math.Pow(random.NextDouble(), 2));
}
