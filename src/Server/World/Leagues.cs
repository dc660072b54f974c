using Quendrix.Model.Accounts;
using Quendrix.Model.Squads;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>Finds managers a place in a league, and founds leagues where none is free.</summary>
internal sealed class Leagues(Work work)
{
    private const int FewestDaysLeft = 10;
    private static readonly TimeSpan SoonestMatch = TimeSpan.FromMinutes(10);
    private static readonly TimeSpan LatestMatch = TimeSpan.FromHours(1);
    private static readonly TimeSpan KickOffs = TimeSpan.FromMinutes(15);

    /// <summary>The club takes over a bot's place, so that it has most of a season ahead and its first match soon.</summary>
    public League Join(ClubData club)
    {
        var free = work.All<League>().FirstOrDefault(league => Suits(league, club));
        var league = free == null ? Found(club.ClubLevel) : work.Get<League>(free.ID);
        Replace(league, league.Bots[0], club.ID);
        club.LeagueID = league.ID;
        club.Competitives[CompetitiveType.League] = league.ID;
        return league;
    }

    private bool Suits(League league, ClubData club)
    {
        if (league.Level != club.ClubLevel || league.Bots.Count == 0 || league.Clubs.Contains(club.ID)) return false;
        if (league.End < work.Now.AddDays(FewestDaysLeft)) return false;
        var next = work.Look<Schedule>(league.ID).Matches.Find(match => match.Time >= work.Now + SoonestMatch);
        return next != null && next.Time <= work.Now + LatestMatch;
    }

    private League Found(int level)
    {
        var random = work.NewRandom();
        var maker = new ClubMaker(work, random);
        var clubs = Enumerable.Range(0, League.Size).Select(_ => maker.MakeBot(level).ID).ToList();
        var league = new League
        {
            ID = random.NextId(),
            Level = level,
            Start = work.Now.Date,
            End = work.Now.Date.AddDays(League.Days),
            Clubs = clubs,
            Bots = [.. clubs],
        };
        work.Add(league.ID, league);
        work.Add(league.ID, Schedule.Make(clubs, FindFirstKickOff(), random));
        foreach (var club in clubs.Select(work.Get<ClubData>))
        {
            club.LeagueID = league.ID;
            club.Competitives[CompetitiveType.League] = league.ID;
        }
        return league;
    }

    /// <summary>The next quarter of an hour but one. Never midnight: then the game starts its day anew.</summary>
    private DateTime FindFirstKickOff()
    {
        var slot = new DateTime((work.Now.Ticks / KickOffs.Ticks + 2) * KickOffs.Ticks, DateTimeKind.Utc);
        return slot.TimeOfDay == TimeSpan.Zero ? slot + KickOffs : slot;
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

        work.FreeName(NameKind.Club, work.Look<ClubData>(bot).Name, bot);
        work.Remove<ClubData>(bot);
        work.Remove<SquadData>(bot);
    }
}
