using Quendrix.Server.Actions;

namespace Quendrix.Server.Season;

/// <summary>Where the season stands, and the step into the next.</summary>
public sealed class SeasonActions : Feature
{
    public object GetLeagueStatus() => new { LeagueStatus = Seasons.GetStatus(Work, Account) };

    public object UpdateSquadForNextSeason(Guid squadID)
    {
        CheckSquad(squadID);
        Seasons.Enter(Work, Account);
        return new { CricketSquadData = Squad, User.LeagueStartTimeStamp, ClubData = Club };
    }
}
