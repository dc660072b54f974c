using System.Numerics;
using Quendrix.Engine.Layout;

namespace Quendrix.Engine.Input;

/// <summary>The way from one place to the next by arrow keys, as the eye takes it.</summary>
public static class ArrowKeys
{
    /// <summary>A place off to the side counts as so much further away.</summary>
    private const float SideCost = 2.5f;

    /// <returns>Zero for other keys.</returns>
    public static Vector2 DirectionOf(Key key) => key switch
    {
        Key.Left => -Vector2.UnitX,
        Key.Right => Vector2.UnitX,
        Key.Up => Vector2.UnitY,
        Key.Down => -Vector2.UnitY,
        _ => Vector2.Zero,
    };

    /// <returns>Null where nothing lies in this direction.</returns>
    public static T? Next<T>(IEnumerable<T> places, Element from, Vector2 direction) where T : Element =>
        From(places, static place => place.WorldRect.Center, from.WorldRect.Center, direction).FirstOrDefault();

    /// <summary>All that lie in a direction, the next one first, also where they aren't elements.</summary>
    public static IEnumerable<T> From<T>(IEnumerable<T> places, Func<T, Vector2> middle, Vector2 start, Vector2 direction) =>
        places.Where(place => Vector2.Dot(middle(place) - start, direction) > 1).OrderBy(place =>
        {
            var distance = middle(place) - start;
            var ahead = Vector2.Dot(distance, direction);
            return ahead + SideCost * (distance - ahead * direction).Length();
        });
}
