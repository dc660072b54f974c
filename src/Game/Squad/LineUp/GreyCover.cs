using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Model.Squad.Moves;
using SkiaSharp;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>Lies on the grass while somebody is carried in the batting order: he can't be put down here.</summary>
internal sealed class GreyCover : Element
{
    private static readonly SKPaint Paint = new() { IsAntialias = true, Color = 0xB0505A55 };

    public GreyCover() => (Place, IgnoresPointer) = (Place.Fill, true);

    public static bool IsNeeded(Element onField) => onField.Nearest<CarryArea>()?.Source is SquadSpot.Batter;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (IsNeeded(this)) canvas.DrawOval(size.X / 2, size.Y / 2, size.X / 2, size.Y / 2, Paint);
    }
}
