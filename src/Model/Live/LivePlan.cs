using Quendrix.Model.Fixtures;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

/// <summary>How a match is watched: at which ball one joins it, and which balls are seen on the field.</summary>
public static class LivePlan
{
    /// <summary>Of an innings, beside its first and last ball.</summary>
    private const int AnimatedBalls = 9;

    /// <summary>
    /// The index of the first ball to show. The moment before the first delivery is never shown, and the last ball always.
    /// </summary>
    /// <param name="liveProgress">The part of the match's time that has passed, from 0 to 1.</param>
    public static int GetStart(int ballCount, float liveProgress) => Math.Max(1, Math.Min((int)(ballCount * liveProgress), ballCount - 1));

    /// <summary>
    /// The first and last ball of each innings, and of those that the server found worth seeing fours and sixes before others.
    /// </summary>
    public static HashSet<MatchTimeLine> GetSelectedAnimationTimeLines(LiveMatchData match, Random random)
    {
        var selected = new HashSet<MatchTimeLine>();
        foreach (var inning in match.Balls.Where(static ball => ball.Timeline.Ball > 0).GroupBy(static ball => ball.Timeline.Inning))
        {
            selected.Add(inning.First().Timeline);
            selected.Add(inning.Last().Timeline);
            var worthSeeing = inning.Where(ball => ball.Show && !selected.Contains(ball.Timeline)).ToList();
            selected.UnionWith(Choose(worthSeeing, random).Select(static ball => ball.Timeline));
        }
        return selected;
    }

    /// <summary>Too many boundaries are thinned out evenly; where there is room, others are drawn by lot.</summary>
    private static IEnumerable<LiveBallData> Choose(List<LiveBallData> worthSeeing, Random random)
    {
        var boundaries = worthSeeing.FindAll(static ball => ball.HasAction(Event.BALL_HIT_BOUNDARY) || ball.HasAction(Event.BALL_OUT_OF_FIELD));
        if (boundaries.Count >= AnimatedBalls)
        {
            var step = boundaries.Count / (AnimatedBalls - 1);
            return boundaries.Where((_, index) => index % step == 0);
        }
        var others = worthSeeing.Except(boundaries).ToArray();
        random.Shuffle(others);
        return boundaries.Concat(others.Take(AnimatedBalls - boundaries.Count));
    }
}
