using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>Finds managers a place in a league, founds leagues where none is free, and follows them from season to season.</summary>
internal sealed partial class LeagueOffice(Work work)
{
    private const int FewestDaysLeft = 10;
    private static readonly TimeSpan SoonestMatch = TimeSpan.FromMinutes(15);
    private static readonly TimeSpan LatestMatch = TimeSpan.FromHours(1);
    private static readonly TimeSpan KickOffs = TimeSpan.FromMinutes(15);

    private const int EndOfNight = 5;

    /// <summary>
    /// Where the server is, which usually runs inside the manager's own game. Who is still up says nothing about when he likes to play.
    /// </summary>
    private bool IsNight => TimeZoneInfo.ConvertTimeFromUtc(work.Now, work.Options.Clock.LocalTimeZone).Hour < EndOfNight;

    /// <summary>Of the clubs that a newcomer will meet, so that his has another one.</summary>
    public HashSet<string> GetNicknames(int level) =>
        FindFree(level) is not { } league ? [] : work.Attempt<HashSet<string>>($"The nicknames in league {league.ID}",
            () => [.. league.Clubs.Select(club => ClubMaker.NicknameOf(work.Look<ClubData>(club)))], otherwise: []);

    /// <summary>The club takes over a bot's place, so that it has most of a season ahead and its first match soon.</summary>
    public League Join(ClubData club)
    {
        var joined = FindFree(club.ClubLevel) is { } free
            ? work.Attempt($"A newcomer in league {free.ID}", () => TakePlace(club, free.ID), otherwise: null) : null;
        return joined ?? TakePlace(club, Found(club.ClubLevel, [], [], newcomer: ClubMaker.NicknameOf(club)).ID);
    }

    private League TakePlace(ClubData club, Guid id)
    {
        var (league, nickname) = (work.Get<League>(id), ClubMaker.NicknameOf(club));
        // What is over by now, the bot has played itself.
        var open = new MatchDays(work).Settle(id).FindAll(static match => match is { Score: null, IsCalledOff: false });
        Replace(league, league.Bots.MaxBy(bot => Suitability(league, nickname, bot, next: open.Find(match => match.IsOf(bot))!)), club.ID);
        Place(club, league);
        return league;
    }

    /// <summary>
    /// If a bot has the same nickname, and so the same symbol, it is the one to leave. Else one whom no manager is about to meet, but the
    /// weakest bot: a newcomer's first match should be fun.
    /// </summary>
    private (bool, bool, double) Suitability(League league, string nickname, Guid bot, Match next)
    {
        var opponent = next.Home == bot ? next.Away : next.Home;
        var isFree = league.Bots.Contains(opponent);
        return (work.Look<ClubData>(bot).Name.EndsWith(nickname), isFree, isFree ? -Neighbours.Find(work, opponent)!.Standard : 0);
    }

    private League? FindFree(int level) => work.All<League>().FirstOrDefault(league => Suits(league, level));

    private bool Suits(League league, int level)
    {
        if (league.Level != level || league.Bots.Count == 0) return false;
        if (league.End < work.Now.AddDays(FewestDaysLeft)) return false;
        var next = work.Look<Schedule>(league.ID).Matches.Find(match => match.Time >= work.Now + SoonestMatch);
        return next != null && next.Time <= work.Now + LatestMatch;
    }

    /// <param name="clubs">Who is there already. New bots take the free places.</param>
    /// <param name="bots">Those of them that are bots.</param>
    /// <param name="kickOff">When its managers are used to play; null for the time of the first match, which waits for who begins the season.</param>
    /// <param name="first">The first match; null for soon.</param>
    /// <param name="newcomer">The nickname of who is to join them.</param>
    private League Found(int level, List<Guid> clubs, List<Guid> bots, TimeSpan? kickOff = null, DateTime? first = null, string newcomer = "")
    {
        var random = work.NewRandom();
        var maker = new ClubMaker(work, random) { TakenNicknames = [newcomer, .. clubs.Select(club => ClubMaker.NicknameOf(work.Look<ClubData>(club)))] };
        var newcomers = Neighbours.Gather(work, level, League.Size - clubs.Count, maker);
        clubs.AddRange(newcomers);
        bots.AddRange(newcomers);

        var start = first ?? FindFirstKickOff();
        var league = new League
        {
            ID = random.NextId(),
            Level = level,
            Start = work.Now.Date,
            End = work.Now.Date.AddDays(League.Days),
            KickOff = kickOff ?? start.TimeOfDay,
            Clubs = clubs,
            Bots = bots,
        };
        work.Add(league.ID, league);
        work.Add(league.ID, Schedule.Make(random.Shuffled(clubs), start, league.KickOff, random));
        foreach (var club in clubs) Place(work.Get<ClubData>(club), league);
        return league;
    }

    /// <summary>The next quarter of an hour but one. Never midnight: then the game starts its day anew.</summary>
    private DateTime FindFirstKickOff()
    {
        var slot = new DateTime((work.Now.Ticks / KickOffs.Ticks + 2) * KickOffs.Ticks, DateTimeKind.Utc);
        return slot.TimeOfDay == TimeSpan.Zero ? slot + KickOffs : slot;
    }

    private void Place(ClubData club, League league)
    {
        club.ClubLevel = league.Level;
        club.LeagueID = league.ID;
        club.Competitives[CompetitiveType.League] = league.ID;
        Balance.Squads.Rate(work.Get<SquadData>(club.ID), league.Level);
    }

    private void Replace(League league, Guid bot, Guid club)
    {
        league.Bots.Remove(bot);
        league.Clubs[league.Clubs.IndexOf(bot)] = club;
        foreach (var match in work.Get<Schedule>(league.ID).Matches)
        {
            if (match.Home == bot) match.Home = club;
            if (match.Away == bot) match.Away = club;
        }
        Neighbours.Release(work, bot, league.Level);
    }
}
