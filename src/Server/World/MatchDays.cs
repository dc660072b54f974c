using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.Live.Engine;

namespace Quendrix.Server.World;

/// <summary>
/// Plays matches once somebody looks: those of managers as soon as the squads are locked, though nobody learns a score before the end.
/// A world that nobody looks at stands still.
/// </summary>
internal sealed class MatchDays(Work work)
{
    /// <summary>Games ask at the first and last moment of a match, and their clocks may be a little ahead.</summary>
    public static readonly TimeSpan Ahead = TimeSpan.FromSeconds(2);

    /// <summary>Gives a score to every match that is over, and answers with all matches of the league.</summary>
    public List<Match> Settle(Guid leagueId)
    {
        // Some clubs of the computer's play where nobody looks.
        if (leagueId == Guid.Empty) return [];
        var (league, matches) = (work.Look<League>(leagueId), work.Look<Schedule>(leagueId).Matches);
        if (!matches.Exists(match => IsDue(league, match))) return matches;
        if (work.MustTakeTurns) throw new Backlog(next => new MatchDays(next).Play(leagueId, isStep: true));
        Play(leagueId, isStep: false);
        return matches;
    }

    /// <summary>A match between clubs of the computer's.</summary>
    public static MatchLog Simulate(Work work, Match match)
    {
        var bots = new Teams(work, match.Time);
        return PlayedMatch.Simulate(match.ID, bots.ShowBots(match.Home), bots.ShowBots(match.Away));
    }

    /// <summary>The match as it is played now, for whoever wants to know more of it than its score.</summary>
    public PlayedMatch Meet(League league, Match match)
    {
        var teams = new Teams(work, GetClock(match).LockedTime);
        var played = new PlayedMatch
        {
            ID = match.ID,
            Type = CompetitiveType.League,
            Competition = league.ID,
            Day = match.Day,
            Time = match.Time,
            Home = Bring(match.Home),
            Away = Bring(match.Away),
        };
        played.Play();
        return played;

        TeamData Bring(Guid club) => league.Bots.Contains(club) ? teams.BringBots(club) : teams.BringManagers(club);
    }

    private void Play(Guid leagueId, bool isStep)
    {
        var league = work.Look<League>(leagueId);
        // The oldest first: players are still tired in the next.
        foreach (var match in work.Get<Schedule>(leagueId).Matches.Where(match => IsDue(league, match)).OrderBy(static match => match.Time).ToList())
        {
            work.Attempt($"League match {match.ID}", () => Play(league, match), () => PutOff(match));
            if (isStep && work.HasHadItsTurn) return;
        }
    }

    /// <summary>A match of a manager's is tried once more when it is over. Until then it is as one whose record was damaged.</summary>
    private static void PutOff(Match match) => (match.IsCalledOff, match.IsRecorded) = (match.IsRecorded, true);

    private void Play(League league, Match match)
    {
        if (!IsOfManager(league, match))
        {
            match.Score = Simulate(work, match).Score;
            return;
        }
        // The record of a match under way may have been damaged: then it is played anew.
        if (!match.IsRecorded || !work.TryGet<PlayedMatch>(match.ID, out _))
        {
            var played = Meet(league, match);
            foreach (var club in new[] { match.Home, match.Away }.Except(league.Bots))
                played.Incomes[club] = MatchIncome.Of(played, work.Look<ClubData>(club), work.Look<SquadData>(club));
            work.Add(match.ID, played);
            match.IsRecorded = true;
            foreach (var club in played.Incomes.Keys) work.Tell(new MatchBegun(club, played));
        }
        if (!GetClock(match).MatchEnded) return;

        var record = work.Get<PlayedMatch>(match.ID);
        match.Score = record.Log.Score;
        foreach (var club in record.Incomes.Keys)
            work.Attempt($"What club {club} has of match {match.ID}", () => new Aftermath(work, record, club).Book(GetClock(match).EndTime));
    }

    private bool IsDue(League league, Match match) => match is { Score: null, IsCalledOff: false } && GetClock(match) switch
    {
        { MatchEnded: true } => true,
        { MatchLocked: true } => !match.IsRecorded && IsOfManager(league, match),
        _ => false,
    };

    private static bool IsOfManager(League league, Match match) => !league.Bots.Contains(match.Home) || !league.Bots.Contains(match.Away);

    private MatchClock GetClock(Match match) => new(match.Time, work.Now + Ahead, Balance.Squads.LiveMatch);
}
