using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Model.Squad;

/// <summary>Where nine fielders stand who were told nothing else. Clubs have different ones, and keep theirs.</summary>
internal sealed record FieldPlan(string[] Regular, string[] PowerPlay)
{
    private static readonly FieldPlan[] All =
    [
        // Spread evenly.
        new(["Gully", "Leg Gully", "Short Fine Leg", "Short Third Man", "Third Man", "Deep Point", "Deep Cover", "Deep Mid Wicket", "Deep Square Leg"],
            ["Short Fine Leg", "Gully", "Leg Gully", "Point", "Silly Point", "Short Third Man", "Slip 1", "Deep Point", "Deep Square Leg"]),
        // For balls outside the off stump.
        new(["Short Fine Leg", "Gully", "Leg Gully", "Short Third Man", "Third Man", "Deep Backward Point", "Deep Point", "Deep Cover", "Deep Mid Wicket"],
            ["Fly Slip", "Short Fine Leg", "Gully", "Leg Gully", "Point", "Silly Point", "Slip 1", "Deep Point", "Deep Mid Wicket"]),
        // For balls at the legs.
        new(["Short Fine Leg", "Gully", "Leg Gully", "Slip 1", "Deep Fine Leg", "Long Leg", "Deep Square Leg", "Deep Cover", "Deep Mid Wicket"],
            ["Short Fine Leg", "Gully", "Leg Gully", "Point", "Silly Point", "Short Third Man", "Slip 1", "Deep Point", "Deep Square Leg"]),
        // With a man waiting for an edge.
        new(["Fly Slip", "Short Fine Leg", "Gully", "Leg Gully", "Deep Fine Leg", "Deep Point", "Deep Cover", "Deep Mid Wicket", "Deep Square Leg"],
            ["Fly Slip", "Short Fine Leg", "Gully", "Leg Gully", "Point", "Silly Point", "Slip 1", "Deep Point", "Deep Square Leg"]),
    ];

    /// <summary>The keeper and the ace stay where they are.</summary>
    public static void Apply(SquadData squad)
    {
        var plan = All[squad.ID.ToByteArray()[0] % All.Length];
        var fielders = squad.LineUp.Where(static slot => slot.Role == SquadRole.Lineup
            && slot.RegularLineUp is not (ValidationUtil.FIELD_WK or ValidationUtil.FIELD_BL));
        foreach (var (place, slot) in fielders.Take(plan.Regular.Length).Index())
            (slot.RegularLineUp, slot.PowerPlayLineUp) = (plan.Regular[place], plan.PowerPlay[place]);
    }
}
