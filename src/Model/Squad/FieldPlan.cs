using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Model.Squad;

/// <summary>Where nine fielders stand who were told nothing else. Clubs have different ones, and keep theirs.</summary>
internal sealed record FieldPlan(string[] Regular, string[] PowerPlay)
{
    private static readonly FieldPlan[] All =
    [
        // Spread evenly.
        new(["Point", "Backward Point", "Short Fine Leg", "Backward Square Leg", "Third Man", "Deep Cover", "Deep Extra Cover", "Deep Square Leg", "Deep Mid Wicket"],
            ["Slip 1", "Point", "Backward Point", "Short Third Man", "Short Fine Leg", "Backward Square Leg", "Leg Gully", "Deep Extra Cover", "Deep Mid Wicket"]),
        // For balls outside the off stump.
        new(["Slip 1", "Point", "Backward Point", "Backward Square Leg", "Third Man", "Deep Point", "Deep Cover", "Deep Extra Cover", "Deep Mid Wicket"],
            ["Slip 1", "Gully", "Point", "Backward Point", "Short Third Man", "Backward Square Leg", "Short Fine Leg", "Deep Cover", "Deep Mid Wicket"]),
        // For balls at the legs.
        new(["Point", "Short Third Man", "Leg Gully", "Backward Square Leg", "Deep Fine Leg", "Deep Cover", "Deep Extra Cover", "Deep Square Leg", "Deep Mid Wicket"],
            ["Slip 1", "Point", "Backward Point", "Short Third Man", "Leg Gully", "Backward Square Leg", "Short Fine Leg", "Deep Cover", "Deep Mid Wicket"]),
        // With two men waiting for an edge.
        new(["Slip 1", "Gully", "Point", "Backward Square Leg", "Third Man", "Deep Cover", "Deep Extra Cover", "Deep Square Leg", "Deep Mid Wicket"],
            ["Slip 1", "Slip 2", "Gully", "Point", "Short Third Man", "Short Fine Leg", "Backward Square Leg", "Deep Extra Cover", "Deep Mid Wicket"]),
    ];

    /// <summary>The keeper and the ace stay where they are.</summary>
    public static void Apply(SquadData squad)
    {
        var plan = All[squad.ID.ToByteArray()[0] % All.Length];
        var fielders = squad.LineUp.Where(static slot => slot.Role == SquadRole.Lineup && slot.RegularLineUp is not (ValidationUtil.FIELD_WK or ValidationUtil.FIELD_BL));
        foreach (var (place, slot) in fielders.Take(plan.Regular.Length).Index())
            (slot.RegularLineUp, slot.PowerPlayLineUp) = (plan.Regular[place], plan.PowerPlay[place]);
    }
}
