using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Carrying;

/// <summary>The way through the places where something may be put down, by arrow keys.</summary>
internal static class CarryPath
{
    /// <summary>A place off to the side counts as so much further away.</summary>
    private const float SideCost = 2.5f;

    public static CarrySpot? Next(CarryArea area, CarrySpot from, KeyPress press) => press.Key switch
    {
        Key.Left => Next(area, from, -Vector2.UnitX),
        Key.Right => Next(area, from, Vector2.UnitX),
        Key.Up => Next(area, from, Vector2.UnitY),
        Key.Down => Next(area, from, -Vector2.UnitY),
        Key.Tab => Following(area, from, press.Shift ? -1 : 1),
        _ => null,
    };

    /// <summary>What follows in the same list comes first, also where that has to be scrolled.</summary>
    private static CarrySpot? Next(CarryArea area, CarrySpot from, Vector2 way)
    {
        if (from.Nearest<ScrollView>() is { Vertical: true } list && way.Y != 0)
        {
            var start = list.Offset;
            do
            {
                if (Nearest(Welcoming(list), from, way) is { } next) return next;
            }
            while (Scrolls(list, way));
            list.Offset = start;
        }
        return Nearest(Welcoming(area), from, way);
    }

    private static CarrySpot? Following(CarryArea area, CarrySpot from, int step)
    {
        var spots = Welcoming(area).ToList();
        var index = spots.IndexOf(from);
        return spots.Count == 0 ? null : spots[index < 0 ? 0 : (index + step + spots.Count) % spots.Count];
    }

    private static IEnumerable<CarrySpot> Welcoming(Quendrix.Engine.Nodes.Node within) => within.All<CarrySpot>(includeHidden: false)
        .Where(static spot => spot.Mark is CarryMark.Allowed or CarryMark.Aimed or CarryMark.Source);

    private static CarrySpot? Nearest(IEnumerable<CarrySpot> spots, CarrySpot from, Vector2 way)
    {
        var start = from.WorldRect.Center;
        return spots.Where(spot => Vector2.Dot(spot.WorldRect.Center - start, way) > 1).MinBy(spot =>
        {
            var distance = spot.WorldRect.Center - start;
            var ahead = Vector2.Dot(distance, way);
            return ahead + SideCost * (distance - ahead * way).Length();
        });
    }

    /// <summary>On by less than a view, so that nothing is passed over.</summary>
    private static bool Scrolls(ScrollView list, Vector2 way)
    {
        var (before, step) = (list.Offset, list.ActualSize.Y / 2);
        list.Offset = Vector2.Clamp(before - way * step, Vector2.Zero, list.Range);
        return list.Offset != before;
    }
}
