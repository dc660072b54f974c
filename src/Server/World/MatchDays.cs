using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.Squad;

namespace Quendrix.Server.World;

/// <summary>Plays matches once somebody looks. A world that nobody looks at stands still.</summary>
internal sealed class MatchDays(Work work)
{
    /// <summary>Games ask at the very end of a match, and their clocks may be a little ahead.</summary>
    private static readonly TimeSpan Ahead = TimeSpan.FromSeconds(2);

    private static readonly IMatchEngine Engine = new QuickMatch();

    /// <summary>Gives a score to every match that is over, and answers with all matches of the league.</summary>
    public List<Match> Settle(Guid league)
    {
        var matches = work.Look<Schedule>(league).Matches;
        if (matches.Exists(IsDue)) Play(work.Look<League>(league), work.Get<Schedule>(league).Matches);
        return matches;
    }

    private bool IsDue(Match match) =>
        match.Score == null && new MatchClock(match.Time, work.Now + Ahead, Balance.Squads.LiveMatch).MatchEnded;

    /// <summary>The oldest first, since each counts for the form in the next.</summary>
    private void Play(League league, List<Match> matches)
    {
        foreach (var match in matches.Where(IsDue).OrderBy(match => match.Time).ToList())
        {
            var seed = BitConverter.ToInt32(match.ID.ToByteArray());
            match.Score = Engine.Play(GetSide(match.Home), GetSide(match.Away), new Random(seed));
            var winner = match.IsWonBy(match.Home) ? match.Home : match.Away;
            if (!league.Bots.Contains(winner)) Fame.Add(work, winner, Balance.Squads.Fame.FameAddForClubWin);

            MatchSide GetSide(Guid club) => new(GetSquad(league, club, match.Time), Table.GetForm(club, matches));
        }
    }

    /// <summary>As it was at that time. The computer's players are always fresh.</summary>
    private SquadData GetSquad(League league, Guid club, DateTime time)
    {
        if (league.Bots.Contains(club)) return work.Look<SquadData>(club);
        var squad = work.Get<SquadData>(club);
        Condition.Settle(squad, time);
        return squad;
    }
}
