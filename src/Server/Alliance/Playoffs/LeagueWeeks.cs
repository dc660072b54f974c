using Quendrix.Model.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>Leads the alliance leagues through their week, each thing at its time, once somebody looks.</summary>
internal sealed class LeagueWeeks(Work work)
{
    private readonly LeagueCalendar calendar = work.GetOrAdd<LeagueCalendar>(Guid.Empty);

    public void Settle(DateTime until)
    {
        if (calendar.Next == default) calendar.Next = LeagueWeek.GetNext(until);
        var nextWeek = calendar.Next.AddDays(7);
        if (work.IsBrief && until > nextWeek) throw new Backlog(next => new LeagueWeeks(next).Settle(nextWeek));
        while (calendar.Next <= until)
        {
            var moment = calendar.Next;
            // First, for whoever is asked now may look too.
            calendar.Next = LeagueWeek.GetNext(moment);
            GoOn(moment);
        }
    }

    private void GoOn(DateTime moment)
    {
        var week = LeagueWeek.Of(moment);
        if (moment == week.Monday) Begin();
        else if (moment == week.Draw) calendar.Leagues = new LeagueDraw(work, moment).Hold();
        foreach (var league in calendar.Leagues) new LeagueGames(work, work.Get<AllianceLeague>(league)).Play(moment);
    }

    /// <summary>Last week is over, and the computer's captains sign up again.</summary>
    private void Begin()
    {
        foreach (var league in calendar.LastLeagues) Forget(work.Look<AllianceLeague>(league));
        (calendar.LastLeagues, calendar.Leagues) = (calendar.Leagues, []);
        foreach (var id in work.All<AllianceData>().Select(static alliance => alliance.ID).ToList())
        {
            var alliance = work.Get<AllianceData>(id);
            alliance.JoinedAllianceLeague = Neighbours.Includes(work, alliance.Captain) && alliance.Member.Count >= Balance.Alliances.Teams;
            if (work.TryGet<AllianceCampaign>(id, out var campaign)) campaign.League = Guid.Empty;
        }
    }

    private void Forget(AllianceLeague league)
    {
        foreach (var match in league.Results.Keys) work.Remove<PlayedMatch>(match);
        work.Remove<AllianceLeague>(league.ID);
    }
}
