namespace Quendrix.Model.Squad.Fielding;

/// <summary>Where somebody stands on the field: there he is drawn, and from there he fields.</summary>
/// <param name="LineUp">How line-ups call the place. Null for one that none has.</param>
/// <param name="X">From the middle of a drawing 745 wide and 749 high, to the leg side of a right-handed striker.</param>
/// <param name="Y">Towards the keeper's end.</param>
public sealed record FieldPlace(POSNAME Name, string? LineUp, float X, float Y)
{
    public static readonly IReadOnlyList<FieldPlace> All =
    [
        new(POSNAME.Slip_1, "Slip 1", 183.99f, 67.18f),
        new(POSNAME.Slip_2, "Slip 2", -65.18f, 60.79f),
        new(POSNAME.Gully, "Gully", -184, -82.98f),
        new(POSNAME.Silly_Mid_Off, "Silly Mid Off", -52.05f, -31.55f),
        new(POSNAME.Silly_Point, "Silly Point", 77.69f, -183.1f),
        new(POSNAME.Silly_Mid_On, "Silly Mid On", 61, -31.55f),
        new(POSNAME.Short_Leg, "Short Leg", 61, 29.25f),
        new(POSNAME.Leg_Gully, "Leg Gully", 183.99f, -82.98f),
        new(POSNAME.Leg_Slip, "Leg Slip", 65.18f, 60.79f),
        new(POSNAME.Wicket_Keeper, "Wicket Keeper", 0, 100),
        new(POSNAME.Backward_Square_Leg, "Backward Square Leg", 82.18f, -33.19f),
        new(POSNAME.Square_Leg, "Square Leg", 186.4f, 20.7f),
        new(POSNAME.Mid_Wicket, "Mid Wicket", 186.4f, -53.34f),
        new(POSNAME.Extra_Cover, "Extra Cover", -167.95f, -128.45f),
        new(POSNAME.Cover, "Cover", -175.55f, -53.34f),
        new(POSNAME.Point, "Point", -77.7f, -183.1f),
        new(POSNAME.Backward_Point, "Backward Point", -82.18f, -33.19f),
        new(POSNAME.Short_Third_Man, "Short Third Man", 72.48f, 174.89f),
        new(POSNAME.Fly_Slip, "Fly Slip", -65.28f, 174.89f),
        new(POSNAME.Short_Fine_Leg, "Short Fine Leg", -184, 67.18f),
        new(POSNAME.Mid_On, "Mid On", 100.9f, -199.7f),
        new(POSNAME.Mid_Off, "Mid Off", -93.85f, -201.6f),
        new(POSNAME.Long_Leg, "Long Leg", 308.09f, 97.98f),
        new(POSNAME.Deep_Fine_Leg, "Deep Fine Leg", 191.66f, 269.95f),
        new(POSNAME.Third_Man, "Third Man", -191.66f, 269.95f),
        new(POSNAME.Deep_Backward_Point, "Deep Backward Point", -308.1f, 97.98f),
        new(POSNAME.Cow_Corner, "Cow Corner", 271.9f, -176.9f),
        new(POSNAME.Long_On, "Long On", 177.85f, -273.8f),
        new(POSNAME.Long_Off, "Long Off", -167.95f, -273.8f),
        new(POSNAME.Deep_Cover, "Deep Cover", -183, -277.6f),
        new(POSNAME.Deep_Extra_Cover, "Deep Extra Cover", 0, -338.44f),
        new(POSNAME.Deep_Point, "Deep Point", -310.44f, -93.48f),
        new(POSNAME.Deep_Square_Leg, "Deep Square Leg", 310.44f, -93.48f),
        new(POSNAME.Deep_Mid_Wicket, "Deep Mid Wicket", 182.99f, -277.6f),
        new(POSNAME.Straight_Hit, "Straight Hit", 2.1f, -323.2f),
        new(POSNAME.Long_Stop, "Long Stop", 0, 338.44f),
        new(POSNAME.Batsman_A, "Batsman A", 0, 49),
        new(POSNAME.Batsman_B, "Batsman_B", 18, -49),
        new(POSNAME.Bowler_A_Left, "Bowler A-Left", -4, -100),
        new(POSNAME.Batsman_Striker, null, 0, 49),
        new(POSNAME.Batsman_NoneStriker, null, 18, -49),
    ];
}
