using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Squad.SquadValidation;
using SkiaSharp;

namespace Quendrix.Game.Squad.Older;

/// <summary>
/// A field in eight directions, each with a part near the pitch and one along the rope. Colours tell how well they are covered, and the one
/// under the pointer shines. The field has an outline then.
/// </summary>
internal sealed class SquadFieldZone : Element, IEachFrame
{
    private const int Partitions = 8;
    private const float Step = 360f / Partitions;
    private const float Plain = 0.45f;

    private static readonly SKPaint Paint = new() { IsAntialias = true };
    private static readonly SKPaint FieldLine = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 6, Color = SKColors.White };

    private int[] outside = new int[Partitions];
    private int[] inside = new int[Partitions];

    public SquadFieldZone() => Place = Place.Fill;

    /// <summary>What the pointer is over: a direction, and whether near the pitch; null outside the field.</summary>
    public (int Partition, bool IsInside)? Highlight
    {
        get;
        private set => Change(ref field, value);
    }

    /// <summary>The positions on which somebody stands.</summary>
    public IEnumerable<string> Occupied
    {
        set
        {
            (outside, inside) = (new int[Partitions], new int[Partitions]);
            foreach (var place in FieldPosition.All.Where(position => value.Contains(position.Name))
                .Select(static position => FieldPosRefUI.GetPos(FieldPosRefUI.NameOf(position.Name), 1, 1)))
                (IsInInsideZone(place, 0.5f) ? inside : outside)[HitInPartition(place)]++;
            Redraw();
        }
    }

    /// <param name="offset">From the middle, y up.</param>
    /// <returns>0 to the left, then clockwise.</returns>
    public static int HitInPartition(Vector2 offset)
    {
        var clockwise = 180 - MathF.Atan2(offset.Y, offset.X) * 180 / MathF.PI;
        return (int)((clockwise + Step / 2) / Step) % Partitions;
    }

    /// <summary>Two circles around the ends of the pitch, and what lies between them.</summary>
    /// <param name="dh">Half the field's height.</param>
    public static bool IsInInsideZone(Vector2 offset, float dh)
    {
        var unit = dh / 16;
        var toPitch = new Vector2(offset.X, offset.Y - Math.Clamp(offset.Y, -3 * unit, 3 * unit));
        return toPitch.Length() <= 7 * unit;
    }

    public void EachFrame(float seconds) =>
        Highlight = ToLocal(Stage!.Pointer.WorldPosition) is { } pointer ? Hit(pointer - LocalRect.Center) : null;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var field = new SKRect(0, 0, size.X, size.Y);
        using var oval = new SKPathBuilder();
        oval.AddOval(field);
        DrawParts(canvas, field, oval.Detach(), outside, isInside: false);
        var unit = size.Y / 32;
        var middle = new SKRect(field.MidX - 7 * unit, field.MidY - 10 * unit, field.MidX + 7 * unit, field.MidY + 10 * unit);
        using var capsule = new SKPathBuilder();
        capsule.AddRoundRect(new SKRoundRect(middle, 7 * unit));
        DrawParts(canvas, field, capsule.Detach(), inside, isInside: true);
        if (Highlight is not null) canvas.DrawOval(SKRect.Inflate(field, -3, -3), FieldLine);
    }

    private (int, bool)? Hit(Vector2 offset) =>
        (offset / (ActualSize / 2)).Length() <= 1 ? (HitInPartition(offset), IsInInsideZone(offset, ActualSize.Y / 2)) : null;

    private void DrawParts(SKCanvas canvas, SKRect field, SKPath shape, int[] counts, bool isInside)
    {
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        field.Inflate(field.Width, field.Height);
        for (var i = 0; i < Partitions; i++)
        {
            var neighbours = outside[(i + 1) % Partitions] + outside[(i + Partitions - 1) % Partitions];
            SKColor color = ColorPalette.FieldArea.GetZoneColor(neighbours, counts[i]);
            Paint.Color = color.WithAlpha((byte)(255 * (Highlight == (i, isInside) ? 1 : Plain)));
            canvas.DrawArc(field, 180 + (i - 0.5f) * Step, Step, useCenter: true, Paint);
        }
        canvas.Restore();
        shape.Dispose();
    }
}
