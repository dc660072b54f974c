using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Carrying;

/// <summary>The way through the places where something may be put down, by arrow keys.</summary>
internal static class CarryPath
{
    public static CarrySpot? Next(CarryArea area, CarrySpot from, KeyPress press) =>
        press.Key == Key.Tab ? Following(area, from, press.Shift ? -1 : 1)
        : ArrowKeys.DirectionOf(press.Key) is var way && way != Vector2.Zero ? Next(area, from, way)
        : null;

    /// <summary>What follows in the same list comes first, also where that has to be scrolled.</summary>
    private static CarrySpot? Next(CarryArea area, CarrySpot from, Vector2 way)
    {
        if (from.Nearest<ScrollView>() is { Vertical: true } list && way.Y != 0)
        {
            var start = list.Offset;
            do
            {
                if (ArrowKeys.Next(Welcoming(list), from, way) is { } next) return next;
            }
            while (Scrolls(list, way));
            list.Offset = start;
        }
        return ArrowKeys.Next(Welcoming(area), from, way);
    }

    private static CarrySpot? Following(CarryArea area, CarrySpot from, int step)
    {
        var spots = Welcoming(area).ToList();
        var index = spots.IndexOf(from);
        return spots.Count == 0 ? null : spots[index < 0 ? 0 : (index + step + spots.Count) % spots.Count];
    }

    private static IEnumerable<CarrySpot> Welcoming(Node within) => within.All<CarrySpot>(includeHidden: false)
        .Where(static spot => spot.Mark is CarryMark.Allowed or CarryMark.Aimed or CarryMark.Source);

    /// <summary>On by less than a view, so that nothing is passed over.</summary>
    private static bool Scrolls(ScrollView list, Vector2 way)
    {
        var (before, step) = (list.Offset, list.ActualSize.Y / 2);
        list.Offset = Vector2.Clamp(before - way * step, Vector2.Zero, list.Range);
        return list.Offset != before;
    }
}
