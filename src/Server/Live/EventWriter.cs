using Quendrix.Model.Live;
using Quendrix.Server.Live.Engine;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Server.Live;

/// <summary>Tells a match event by event.</summary>
internal static class EventWriter
{
    public static List<MatchRecordEvent> Write(PlayedMatch match)
    {
        var (log, home, away) = (match.Log, match.Home.Club.ID, match.Away.Club.ID);
        var win = log.WasLevel ? MatchRecordEvent.MatchResult.WIN_TIE : MatchRecordEvent.MatchResult.WIN_NORMAL;
        var (first, second) = log.HomeBatsFirst ? (home, away) : (away, home);
        return
        [
            new(new(1, 0, 0), Event.TEAM_BATS_FIRST, first),
            new(new(1, 0, 0), Event.TEAM_RESULT, home, $"{(log.IsHomeWon ? win : MatchRecordEvent.MatchResult.LOSE)}"),
            new(new(1, 0, 0), Event.TEAM_RESULT, away, $"{(log.IsHomeWon ? MatchRecordEvent.MatchResult.LOSE : win)}"),
            .. new InningsWriter(1, log.First, (first, log.Batting(1)), (second, log.Batting(2))).Write(),
            .. new InningsWriter(2, log.Second, (second, log.Batting(2)), (first, log.Batting(1))).Write(),
            new(log.End, GetEnd(log)),
        ];
    }

    private static Event GetEnd(MatchLog log)
    {
        if (log.Second.Score.Runs > log.First.Score.Runs) return Event.END_GAME_MORE_SCORE;
        return log.Second.Score.Wickets == Balance.Matches.Wickets ? Event.END_GAME_BATSMEN_OUT : Event.END_GAME_PLAYED_ALL_OVER;
    }
}
