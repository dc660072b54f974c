using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.Players;
using Quendrix.Server.Squad;

namespace Quendrix.Server.World;

/// <summary>Finds managers a place in a league, founds leagues where none is free, and follows them from season to season.</summary>
internal sealed class LeagueOffice(Work work)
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
    public League Join(ClubData club) =>
        FindFree(club.ClubLevel) is { } free && work.Attempt($"A newcomer in league {free.ID}", () => TakePlace(club, free.ID), otherwise: null) is { } joined
            ? joined : TakePlace(club, Found(club.ClubLevel, [], [], newcomer: ClubMaker.NicknameOf(club)).ID);

    /// <summary>Begins the next season of a league that has ended. Where that fails, its managers go on in others.</summary>
    public void Turn(League last)
    {
        var matches = new MatchDays(work).Settle(last.ID);
        if (work.MustTakeTurns && matches.Exists(static match => match.IsRecorded))
            throw new Backlog(next => new LeagueOffice(next).Forget(last.ID, isStep: true));
        Forget(last.ID, isStep: false);
        var table = Table.Make(last, matches);
        work.Attempt($"The next season of league {last.ID}", () => TurnTogether(last, table), instead: () =>
        {
            foreach (var club in table.Where(club => !last.Bots.Contains(club.ClubID)))
                work.Attempt($"The next season of club {club.ClubID}", () => TurnAlone(last.ID, club, table.Count));
        });
    }

    private static int GetNextLevel(League last, LeagueStadingEntry club, int clubs) =>
        LeagueLadder.GetNextLevel(last.Level, club.CurrentPosition, clubs, Balance.Leagues.HighestLevel);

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
    /// Clubs that go up stay together, and so do the others; new bots join them. Bots who go where no manager goes live on there, and may
    /// come back.
    /// </summary>
    private void TurnTogether(League last, List<LeagueStadingEntry> table)
    {
        foreach (var club in table)
        {
            if (last.Bots.Contains(club.ClubID)) Neighbours.Remember(work, club.ClubID, club.CurrentPosition);
            else Reward(club.ClubID, club.CurrentPosition, last.Level);
        }
        DateTime? first = HasSeveralManagers(last) ? FindNext(last.KickOff) : null;
        foreach (var way in table.ToLookup(club => GetNextLevel(last, club, table.Count), static club => club.ClubID))
        {
            var (clubs, bots) = (way.ToList(), way.Intersect(last.Bots).ToList());
            if (bots.Count == clubs.Count)
            {
                bots.ForEach(bot => Neighbours.Release(work, bot, way.Key));
                continue;
            }
            foreach (var bot in bots) Neighbours.Turn(work, bot);
            Found(way.Key, clubs, bots, IsNight ? last.KickOff : null, first);
        }
        work.Remove<TransferMarket>(last.ID);
        work.Remove<Schedule>(last.ID);
        work.Remove<League>(last.ID);
    }

    /// <summary>
    /// Whoever begins the season must not choose the time for the others, nor have the first match while they sleep. Those who stay away
    /// don't count, nor does anybody once the season has been over for long.
    /// </summary>
    private bool HasSeveralManagers(League last) =>
        work.Now < last.End.AddDays(League.Days) && last.Clubs.Count(club => work.ManagerOf(club)?.SeenAt >= last.Start) > 1;

    /// <summary>A manager has his prize and goes up or down as he would have with the others.</summary>
    private void TurnAlone(Guid last, LeagueStadingEntry row, int clubs)
    {
        var (league, club) = (work.Get<League>(last), work.Get<ClubData>(row.ClubID));
        work.Attempt($"The season's prize of club {club.ID}", () => Reward(club.ID, row.CurrentPosition, league.Level));
        club.ClubLevel = GetNextLevel(league, row, clubs);
        Join(club);
        league.Clubs.Remove(club.ID);
    }

    /// <summary>Nobody can watch the matches of a season that is over.</summary>
    private void Forget(Guid league, bool isStep)
    {
        foreach (var match in work.Get<Schedule>(league).Matches.Where(static match => match.IsRecorded))
        {
            work.Remove<PlayedMatch>(match.ID);
            match.IsRecorded = false;
            if (isStep && work.HasHadItsTurn) return;
        }
    }

    /// <summary>The manager claims his prize when he comes.</summary>
    private void Reward(Guid clubId, int place, int level)
    {
        if (place == 1) Fame.Add(work, clubId, Balance.Squads.Fame.FameAddForChanpionOfLeague);
        var club = work.Get<ClubData>(clubId);
        var (prizes, baseMoney) = (Balance.Rewards.Season, Balance.Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(level));
        // The prize of an earlier season that nobody has claimed yet isn't lost.
        var unclaimed = club.HasTournamentRewardToClaim ? club.TournamentReward : null;
        club.TournamentReward = new TournamentRewardData
        {
            Place = place, Level = unclaimed?.Level ?? level,
            TokenPrice = prizes.Token.GetValueOrDefault(place) + (unclaimed?.TokenPrice ?? 0),
            CashPrice = (decimal)prizes.GetCash(place, baseMoney) + (unclaimed?.CashPrice ?? 0),
        };
        club.HasTournamentRewardToClaim = true;
        work.Tell(new SeasonEnded(clubId, place, level));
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

    private DateTime FindNext(TimeSpan kickOff) =>
        work.Now.Date + kickOff is var today && today >= work.Now + SoonestMatch ? today : today.AddDays(1);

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
