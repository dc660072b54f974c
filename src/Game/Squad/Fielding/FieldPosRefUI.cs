using System.Numerics;
using Quendrix.Engine;

namespace Quendrix.Game.Squad.Fielding;

/// <summary>Where the places lie on a drawing of the field, from its middle, with the keeper's end up.</summary>
public static class FieldPosRefUI
{
    /// <summary>Of the drawing.</summary>
    public const float width = 745;
    public const float height = 749;

    private static readonly (POSNAME Name, string? LineUp, Vector2 Place)[] Places =
    [
        (POSNAME.Slip_1, "Slip 1", new(183.99f, 67.18f)),
        (POSNAME.Slip_2, "Slip 2", new(-65.18f, 60.79f)),
        (POSNAME.Gully, "Gully", new(-184, -82.98f)),
        (POSNAME.Silly_Mid_Off, "Silly Mid Off", new(-52.05f, -31.55f)),
        (POSNAME.Silly_Point, "Silly Point", new(77.69f, -183.1f)),
        (POSNAME.Silly_Mid_On, "Silly Mid On", new(61, -31.55f)),
        (POSNAME.Short_Leg, "Short Leg", new(61, 29.25f)),
        (POSNAME.Leg_Gully, "Leg Gully", new(183.99f, -82.98f)),
        (POSNAME.Leg_Slip, "Leg Slip", new(65.18f, 60.79f)),
        (POSNAME.Wicket_Keeper, "Wicket Keeper", new(0, 100)),
        (POSNAME.Backward_Square_Leg, "Backward Square Leg", new(82.18f, -33.19f)),
        (POSNAME.Square_Leg, "Square Leg", new(186.4f, 20.7f)),
        (POSNAME.Mid_Wicket, "Mid Wicket", new(186.4f, -53.34f)),
        (POSNAME.Extra_Cover, "Extra Cover", new(-167.95f, -128.45f)),
        (POSNAME.Cover, "Cover", new(-175.55f, -53.34f)),
        (POSNAME.Point, "Point", new(-77.7f, -183.1f)),
        (POSNAME.Backward_Point, "Backward Point", new(-82.18f, -33.19f)),
        (POSNAME.Short_Third_Man, "Short Third Man", new(72.48f, 174.89f)),
        (POSNAME.Fly_Slip, "Fly Slip", new(-65.28f, 174.89f)),
        (POSNAME.Short_Fine_Leg, "Short Fine Leg", new(-184, 67.18f)),
        (POSNAME.Mid_On, "Mid On", new(100.9f, -199.7f)),
        (POSNAME.Mid_Off, "Mid Off", new(-93.85f, -201.6f)),
        (POSNAME.Long_Leg, "Long Leg", new(308.09f, 97.98f)),
        (POSNAME.Deep_Fine_Leg, "Deep Fine Leg", new(191.66f, 269.95f)),
        (POSNAME.Third_Man, "Third Man", new(-191.66f, 269.95f)),
        (POSNAME.Deep_Backward_Point, "Deep Backward Point", new(-308.1f, 97.98f)),
        (POSNAME.Cow_Corner, "Cow Corner", new(271.9f, -176.9f)),
        (POSNAME.Long_On, "Long On", new(177.85f, -273.8f)),
        (POSNAME.Long_Off, "Long Off", new(-167.95f, -273.8f)),
        (POSNAME.Deep_Cover, "Deep Cover", new(-183, -277.6f)),
        (POSNAME.Deep_Extra_Cover, "Deep Extra Cover", new(0, -338.44f)),
        (POSNAME.Deep_Point, "Deep Point", new(-310.44f, -93.48f)),
        (POSNAME.Deep_Square_Leg, "Deep Square Leg", new(310.44f, -93.48f)),
        (POSNAME.Deep_Mid_Wicket, "Deep Mid Wicket", new(182.99f, -277.6f)),
        (POSNAME.Straight_Hit, "Straight Hit", new(2.1f, -323.2f)),
        (POSNAME.Long_Stop, "Long Stop", new(0, 338.44f)),
        (POSNAME.Batsman_A, LineUp.Batsman_A, new(0, 49)),
        (POSNAME.Batsman_B, LineUp.Batsman_B, new(18, -49)),
        (POSNAME.Bowler_A_Left, "Bowler A-Left", new(-4, -100)),
        (POSNAME.Batsman_Striker, null, new(0, 49)),
        (POSNAME.Batsman_NoneStriker, null, new(18, -49)),
    ];

    private static readonly Dictionary<POSNAME, Vector2> posRef = Places.ToDictionary(static place => place.Name, static place => place.Place);

    private static readonly Dictionary<string, POSNAME> lineUpToPosNameLookup =
        Places.Where(static place => place.LineUp is not null).ToDictionary(static place => place.LineUp!, static place => place.Name);

    /// <summary>The place that a line-up means by a position's name; none for names that it doesn't know.</summary>
    public static POSNAME NameOf(string lineUp) => lineUpToPosNameLookup.GetValueOrDefault(lineUp);

    public static Vector2 GetPos(POSNAME posName)
    {
        if (posRef.TryGetValue(posName, out var place)) return place;
        Log.Error($"Don't have position data of posName: {posName}");
        return Vector2.Zero;
    }

    /// <summary>The same on a field of another size.</summary>
    public static Vector2 GetPos(POSNAME posName, float width, float height) =>
        GetPos(posName) * new Vector2(width, height) / new Vector2(FieldPosRefUI.width, FieldPosRefUI.height);

    /// <summary>How line-ups call the places of batsmen, who have none in a squad.</summary>
    public static class LineUp
    {
        public const string Batsman_A = "Batsman A";
        public const string Batsman_B = "Batsman_B";
    }
}
