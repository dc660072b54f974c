using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Server.Live.Engine;

namespace Quendrix.Server.Live;

/// <summary>Tells a match from what the server keeps of it.</summary>
internal static class MatchStory
{
    private const int BoundariesShown = 5;

    /// <summary>As games get it.</summary>
    public static MatchRecord Write(PlayedMatch match) => new()
    {
        MatchID = match.ID,
        HomeTeam = match.Home,
        AwayTeam = match.Away,
        Events = EventWriter.Write(match),
        SelectedEvents = [.. Choose(1, match.Log.First), .. Choose(2, match.Log.Second)],
        ManOfMatch = match.ManOfMatch,
    };

    /// <summary>Played through to its end, with all figures.</summary>
    public static LiveMatchData Tell(PlayedMatch match)
    {
        var story = MatchRecordDecoder.ProcessMatchRecord(match.Data, Write(match), reward: null, match.Home.Club.ID);
        foreach (var ball in story.Balls) story.Stats.ProcessBallData(ball);
        return story;
    }

    /// <summary>All wickets and a few boundaries: games show fewer wickets the more of those there are.</summary>
    private static IEnumerable<MatchTimeLine> Choose(int inning, InningsLog innings)
    {
        var boundaries = innings.Deliveries.Where(static delivery => delivery.Outcome is Outcome.Six or Outcome.Four)
            .OrderByDescending(static delivery => delivery.Outcome == Outcome.Six).Take(BoundariesShown);
        return innings.Deliveries.Where(static delivery => delivery.IsWicket).Concat(boundaries)
            .Select(delivery => new MatchTimeLine(inning, delivery.Over, delivery.Ball)).Order();
    }
}
