using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.Live.Engine;
using Quendrix.Server.World;

namespace Quendrix.Server.Live;

/// <summary>
/// What the players of a computer's club have done this season. Its matches leave only a score. Once somebody wants to know more they are
/// played again, and go as they went.
/// </summary>
internal static class BotSeason
{
    public static void Settle(Work work, Guid club)
    {
        var league = work.Look<ClubData>(club).LeagueID;
        if (!work.TryLook<League>(league, out var season) || !season.Bots.Contains(club)) return;
        var over = work.Look<Schedule>(league).Matches.FindAll(match => match.Score is not null && match.IsOf(club));
        var counted = work.LookOrNew<SeasonFigures>(club);
        if (counted.Competition == league && counted.Matches == over.Count) return;

        var (squad, figures) = (work.Get<SquadData>(club), work.GetOrAdd<SeasonFigures>(club));
        figures.Open(league, squad);
        foreach (var match in over.Skip(figures.Matches)) Count(figures, squad, match.Home == club, Recall(work, match));
    }

    private static MatchLog Recall(Work work, Match match) => match.IsRecorded ? work.Look<PlayedMatch>(match.ID).Log : MatchDays.Simulate(work, match);

    private static void Count(SeasonFigures season, SquadData squad, bool isHome, MatchLog log)
    {
        var figures = PlayerFigures.Count(log);
        season.Count(squad, isHome ? log.Home : log.Away, figures, PlayedMatch.FindBest(log, figures));
    }
}
