namespace Quendrix.Model.Squad.SquadValidation;

/// <summary>A position on which a fielder can stand.</summary>
/// <param name="Key">Begins with "I" in the inner ring and with "O" in the outer field.</param>
/// <param name="Coordinate">"x,y", where cricket has a place of that name. Where he stands is told by his <see
/// cref="Fielding.FieldPlace"/>.</param>
public sealed record FieldPosition(string Name, string Key, int Id, string Coordinate)
{
    public static readonly IReadOnlyList<FieldPosition> All =
    [
        new("Fly Slip", "I1", 19, "-10,45"),
        new("Short Third Man", "I2", 18, "-30,35"),
        new("Short Fine Leg", "I3", 20, "30,35"),
        new("Slip 1", "I4", 1, "-5,30"),
        new("Slip 2", "I5", 2, "-15,20"),
        new("Leg Slip", "I6", 9, "15,20"),
        new("Backward Point", "I7", 17, "-40,20"),
        new("Backward Square Leg", "I8", 11, "40,20"),
        new("Gully", "I9", 3, "-25,20"),
        new("Leg Gully", "I10", 8, "25,10"),
        new("Point", "I11", 16, "-40,5"),
        new("Silly Point", "I12", 5, "-10,5"),
        new("Long Stop", "O1", 36, "0,65"),
        new("Third Man", "O2", 25, "-35,55"),
        new("Deep Fine Leg", "O3", 24, "35,55"),
        new("Deep Backward Point", "O4", 26, "-55,35"),
        new("Long Leg", "O5", 23, "55,35"),
        new("Deep Point", "O6", 31, "-65,10"),
        new("Deep Square Leg", "O7", 33, "65,10"),
        new("Deep Cover", "O8", 32, "-65,-10"),
        new("Deep Mid Wicket", "O9", 34, "65,-10"),
        new("Deep Extra Cover", "O10", 30, "-55,-35"),
        new("Wicket Keeper", "WK", 10, "0,15"),
        new("Bowler A-Left", "BL", 39, "-2,-9"),
    ];

    public bool IsOuter => Key.StartsWith('O');
}
