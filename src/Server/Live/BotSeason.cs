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
        var counted = work.LookOrNew<SeasonFigures>(club);
        var until = counted.Competition == league ? counted.Until : default;
        var over = work.Look<Schedule>(league).Matches.FindAll(match => match.Score is not null && match.Time > until && match.IsOf(club));
        if (over.Count == 0) return;

        var (squad, figures) = (work.Get<SquadData>(club), work.GetOrAdd<SeasonFigures>(club));
        figures.Open(league, squad);
        figures.Until = over[^1].Time;
        foreach (var match in over)
            if (Recall(work, season, match) is { } log) Count(figures, squad, match.Home == club, log);
    }

    /// <returns>
    /// Null for matches of a club whose place a manager has taken since: its players are others now. So for those whose record was damaged.
    /// </returns>
    private static MatchLog? Recall(Work work, League season, Match match)
    {
        if (match.IsRecorded) return work.TryLook<PlayedMatch>(match.ID, out var played) ? played.Log : null;
        return season.Bots.Contains(match.Home) && season.Bots.Contains(match.Away) ? MatchDays.Simulate(work, match) : null;
    }

    private static void Count(SeasonFigures season, SquadData squad, bool isHome, MatchLog log)
    {
        var figures = PlayerFigures.Count(log);
        season.Count(squad, isHome ? log.Home : log.Away, figures, PlayedMatch.FindBest(log, figures));
    }
}
