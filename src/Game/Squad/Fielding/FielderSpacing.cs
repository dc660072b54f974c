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
    public static Dictionary<string, Vector2> Spread(IEnumerable<string> positions, Vector2 field, Vector2 figure)
    {
        string[] names = [.. positions];
        var homes = Array.ConvertAll(names, name => FieldPosRefUI.GetPos(FieldPosRefUI.NameOf(name), field.X, field.Y));
        Vector2[] places = [.. homes];
        var side = (field.X - figure.X) / 2;
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 0; i < places.Length; i++)
                for (var j = i + 1; j < places.Length; j++) Part(ref places[i], ref places[j], figure);
            foreach (ref var place in places.AsSpan()) place.X = Math.Clamp(place.X, -side, side);
        }
        return names.Index().ToDictionary(static fielder => fielder.Item, fielder => places[fielder.Index] - homes[fielder.Index]);
    }

    /// <summary>Both give way, to the sides or up and down, whichever is the shorter way.</summary>
    private static void Part(ref Vector2 one, ref Vector2 other, Vector2 figure)
    {
        var way = other - one;
        var overlap = figure - Vector2.Abs(way);
        if (overlap.X <= 0 || overlap.Y <= 0) return;
        var step = overlap.X < overlap.Y ? new Vector2(MathF.CopySign(overlap.X, way.X), 0) : new Vector2(0, MathF.CopySign(overlap.Y, way.Y));
        one -= step / 2;
        other += step / 2;
    }
}
