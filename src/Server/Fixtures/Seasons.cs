using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Fixtures;

/// <summary>A manager's way through the seasons. One follows the other within minutes.</summary>
internal static class Seasons
{
    /// <summary>A manager whose season is over hears of the one that runs now: his game then asks to enter it.</summary>
    public static LeagueStatusModel GetStatus(Work work, ManagerAccount account)
    {
        if (account.User.LeagueStartTimeStamp == default) return new LeagueStatusModel { CurrentStatus = LeagueStatus.PreSeason };

        var league = GetLeague(work, account);
        var status = league.GetStatus(work.Now);
        var isOver = status == LeagueStatus.LeagueReady && !league.IsRunning(work.Now);
        return new LeagueStatusModel
        {
            CurrentStatus = status,
            LeagueStartTimeStamp = isOver ? work.Now.Date : league.Start,
            LeagueEndTimeStamp = isOver ? work.Now.Date.AddDays(League.Days) : league.End,
        };
    }

    /// <summary>
    /// The first manager of a league to come after its season begins the next one for all of them. The squads of the others wait
    /// until they come too. Does nothing while the manager's season runs.
    /// </summary>
    public static void Enter(Work work, ManagerAccount account)
    {
        var league = GetLeague(work, account);
        if (!league.IsRunning(work.Now))
        {
            new LeagueOffice(work).Turn(league);
            league = GetLeague(work, account);
            if (!league.IsRunning(work.Now)) throw new InvalidOperationException($"Club {account.ClubId} has found no league to go on in.");
        }
        if (account.User.LeagueStartTimeStamp == league.Start) return;

        work.Attempt($"The new year of club {account.ClubId}",
            () => SquadYear.Turn(work, work.Get<SquadData>(account.ClubId), work.Get<ClubData>(account.ClubId)));
        account.User.LeagueStartTimeStamp = league.Start;
    }

    /// <summary>Ends the season at once, its matches too, and sends the manager into a break that lasts until he enters the next.</summary>
    public static void Leave(Work work, ManagerAccount account)
    {
        var league = work.Get<League>(GetLeague(work, account).ID);
        league.End = work.Now;
        foreach (var match in work.Get<Schedule>(league.ID).Matches.Where(match => match.Score == null))
            match.Time = work.Now.AddMinutes(-Balance.Squads.LiveMatch.MatchDurationInMinute);
        account.User.LeagueStartTimeStamp = default;
        work.Get<ClubData>(account.ClubId).Competitives.Remove(CompetitiveType.League);
    }

    private static League GetLeague(Work work, ManagerAccount account) =>
        work.Look<League>(work.Look<ClubData>(account.ClubId).LeagueID);
}
