using Quendrix.Model.Live;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Reports;

/// <summary>A moment of a match that its report tells.</summary>
public sealed class HilightNodeData
{
    /// <summary>1 or 2.</summary>
    public int inning { get; set; }

    /// <summary>From 0.</summary>
    public int over { get; set; }

    /// <summary>From 1.</summary>
    public int ball { get; set; }

    /// <summary>The runs of the ball.</summary>
    public int score { get; set; }

    /// <summary>The player whom it is about: the batsman, the injured, the one who leaves the field.</summary>
    public Guid mainActor { get; set; }

    /// <summary>
    /// Other players by their part, such as "{outMaker}" and "{bowler}" of a dismissal, "{playerIn}" or "{replacement}"; and
    /// under "{achieved}" a milestone: "{thirty}", "{fifty}" or "{century}".
    /// </summary>
    public Dictionary<string, string> additionalActors { get; set; } = [];
    public Event eventType { get; set; }

    /// <summary>The moments of a ball worth telling: the toss, fours, sixes, milestones, wickets, injuries and substitutions.</summary>
    public static IEnumerable<HilightNodeData> Of(LiveBallData ball) =>
        ball.Actions.Where(IsWorthTelling).Select(action => Of(ball, action));

    private static bool IsWorthTelling(LiveActionData action) =>
        action.IsOut || action.IsInjury || action.Achieved.Length > 0 ||
        action.EventID is Event.TEAM_BATS_FIRST or Event.BALL_HIT_BOUNDARY or Event.BALL_OUT_OF_FIELD or Event.PLAYER_OUT;

    private static HilightNodeData Of(LiveBallData ball, LiveActionData action)
    {
        var (inning, over, number) = ball.Timeline;
        var told = new HilightNodeData
        {
            inning = inning, over = over, ball = number, score = action.Runs, mainActor = action.Actor, eventType = action.EventID,
        };
        Add("{outMaker}", action.OutMaker);
        if (action.EventID != Event.BATSMAN_OUT_RUN) Add("{bowler}", action.Bowler);
        Add(action.IsInjury ? "{replacement}" : "{playerIn}", action.PlayerIn);
        if (action.Achieved.Length > 0) told.additionalActors["{achieved}"] = action.Achieved;
        return told;

        void Add(string part, Guid player)
        {
            if (player != Guid.Empty) told.additionalActors[part] = player.ToString();
        }
    }
}
