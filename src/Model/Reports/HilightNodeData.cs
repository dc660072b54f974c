using Quendrix.Model.Live;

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
    public MatchRecordEvent.Event eventType { get; set; }
}
