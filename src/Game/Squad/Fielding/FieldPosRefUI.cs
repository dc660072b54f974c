using System.Numerics;
using Quendrix.Engine;
using Quendrix.Model.Squad.Fielding;

namespace Quendrix.Game.Squad.Fielding;

/// <summary>Where the places lie on a drawing of the field, from its middle, with the keeper's end up.</summary>
public static class FieldPosRefUI
{
    /// <summary>Of the drawing.</summary>
    public const float width = 745;
    public const float height = 749;

    private static readonly Dictionary<POSNAME,
        Vector2> posRef = FieldPlace.All.ToDictionary(static place => place.Name, static place => new Vector2(place.X, place.Y));

    private static readonly Dictionary<string, POSNAME> lineUpToPosNameLookup =
        FieldPlace.All.Where(static place => place.LineUp is not null).ToDictionary(static place => place.LineUp!, static place => place.Name);

    /// <summary>The place that a line-up means by a position's name; none for names that it doesn't know.</summary>
    public static POSNAME NameOf(string lineUp) => lineUpToPosNameLookup.GetValueOrDefault(lineUp);

    public static Vector2 GetPos(POSNAME posName)
    {
        if (posRef.TryGetValue(posName, out var place)) return place;
        Log.Error($"Don't have position data of posName: {posName}");
        return Vector2.Zero;
    }

    /// <summary>Where a position is on a field of this size, from the middle.</summary>
    public static Vector2 GetPos(POSNAME posName, float width, float height) =>
        GetPos(posName) * new Vector2(width, height) / new Vector2(FieldPosRefUI.width, FieldPosRefUI.height);

    /// <summary>How line-ups call the places of batsmen, who have none in a squad.</summary>
    public static class LineUp
    {
        public const string Batsman_A = "Batsman A";
        public const string Batsman_B = "Batsman_B";
    }
}
