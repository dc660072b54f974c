using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

/// <summary>Balls in short: "4", "W" for a wicket, and before it "WD" or "NB" for each wide and no-ball.</summary>
public static class ScoreTicker
{
    public const string Wicket = "W";
    public const string Wide = "WD";
    public const string NoBall = "NB";

    public static IEnumerable<string> GetScoreTicker(LiveBallData ball) =>
        ball.IllegalDeliveries.Select(static delivery => delivery.EventID == Event.ILLEGAL_BOWLED_BALL_WD ? Wide : NoBall)
            .Append(ball.Out is null ? $"{ball.Runs - ball.IllegalDeliveries.Count()}" : Wicket);
}
