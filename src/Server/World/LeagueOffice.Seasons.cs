using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.Players;
using Quendrix.Server.Squad;

namespace Quendrix.Server.World;

/// <summary>From one season to the next.</summary>
partial class LeagueOffice
{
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

    private DateTime FindNext(TimeSpan kickOff) =>
        work.Now.Date + kickOff is var today && today >= work.Now + SoonestMatch ? today : today.AddDays(1);
}
