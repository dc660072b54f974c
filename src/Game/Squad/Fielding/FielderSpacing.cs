using System.Numerics;

namespace Quendrix.Game.Squad.Fielding;

/// <summary>Moves fielders who stand close together so far apart that each is seen, as those around the keeper.</summary>
public static class FielderSpacing
{
    private const int Rounds = 40;

    /// <param name="positions">Where somebody stands, as line-ups call it.</param>
    /// <param name="field">Its size.</param>
    /// <param name="figure">The room that each one needs.</param>
    /// <returns>How far each stands from his position, y up.</returns>
    public static Dictionary<string, Vector2> Spread(IEnumerable<string> positions, Vector2 field, Vector2 figure) =>
        Spread([.. positions.Select(position => (position, figure))], field);

    /// <inheritdoc cref="Spread(IEnumerable{string}, Vector2, Vector2)"/>
    /// <param name="fielders">Where somebody stands, and the room that he needs.</param>
    public static Dictionary<string, Vector2> Spread(IReadOnlyList<(string Position, Vector2 Figure)> fielders, Vector2 field)
    {
        Vector2[] homes = [.. fielders.Select(fielder => FieldPosRefUI.GetPos(FieldPosRefUI.NameOf(fielder.Position), field.X, field.Y))];
        Vector2[] places = [.. homes];
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 0; i < places.Length; i++)
                for (var j = i + 1; j < places.Length; j++)
                    Part(ref places[i], ref places[j], (fielders[i].Figure + fielders[j].Figure) / 2);
            for (var i = 0; i < places.Length; i++)
            {
                var side = Math.Max(0, (field.X - fielders[i].Figure.X) / 2);
                places[i].X = Math.Clamp(places[i].X, -side, side);
            }
        }
        return fielders.Index().ToDictionary(static fielder => fielder.Item.Position, fielder => places[fielder.Index] - homes[fielder.Index]);
    }

    /// <summary>Both give way, to the sides or up and down, whichever is the shorter way.</summary>
    private static void Part(ref Vector2 one, ref Vector2 other, Vector2 distance)
    {
        var way = other - one;
        var overlap = distance - Vector2.Abs(way);
        if (overlap.X <= 0 || overlap.Y <= 0) return;
        var step = overlap.X < overlap.Y ? new Vector2(MathF.CopySign(overlap.X, way.X), 0) : new Vector2(0, MathF.CopySign(overlap.Y, way.Y));
        one -= step / 2;
        other += step / 2;
    }
}
