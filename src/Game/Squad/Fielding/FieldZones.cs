using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Squad.Moves;
using SkiaSharp;

namespace Quendrix.Game.Squad.Fielding;

/// <summary>Shows on a <see cref="CricketField"/> how well the fielders cover it, while one of them or of the bench is carried.</summary>
public sealed class FieldZones : Element
{
    private const float Gap = 5;

    private static readonly SKPaint Paint = new() { IsAntialias = true };
    private static readonly SKPaint Edge = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Gap, Color = 0x30FFFFFF };

    public FieldZones() => Place = Place.Fill;

    /// <summary>The positions on which somebody stands.</summary>
    public IReadOnlySet<string> Occupied
    {
        get;
        set => Change(ref field, value);
    } = new HashSet<string>();

    /// <summary>Green is covered, yellow is near a fielder, red is open.</summary>
    public SKColor ColorOf(CricketFieldShape zone)
    {
        var helpers = CricketFieldShape.All.Count(other => Occupied.Contains(other.Position) && other.IsNextTo(zone));
        return ColorPalette.FieldArea.GetZoneColor(helpers, Occupied.Contains(zone.Position) ? 1 : 0);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (Nearest<CarryArea>()?.Source is not (SquadSpot.Field or SquadSpot.Bench or SquadSpot.Row)) return;
        foreach (var zone in CricketFieldShape.All)
        {
            using var outline = zone.Outline(new SKRect(0, 0, size.X, size.Y));
            Paint.Color = ColorOf(zone);
            canvas.DrawPath(outline, Paint);
            canvas.DrawPath(outline, Edge);
        }
    }
}
