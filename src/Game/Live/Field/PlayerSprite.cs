using System.Numerics;
using Quendrix.Engine;
using SkiaSharp;

namespace Quendrix.Game.Live.Field;

/// <summary>A player from above: a disc in his side's colour with his number.</summary>
/// <param name="isStriker">A golden edge marks him.</param>
public sealed class PlayerSprite(int shirtNumber, SKColor color, bool isStriker = false) : FieldSprite
{
    public const float Radius = 0.27f;

    private readonly PlayerDisc disc = new(shirtNumber, color, isStriker);

    public override void Draw(SKCanvas canvas, Vector2 middle, float unit)
    {
        var half = Radius * unit * PlayerDisc.Reach;
        Stage.Current.Picture.Kept.DrawGliding(canvas, disc, SKRect.Create(middle.X - half, middle.Y - half, 2 * half, 2 * half), Opacity);
    }
}
